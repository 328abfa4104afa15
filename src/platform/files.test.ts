import { File } from 'expo-file-system';
import { documentsFolder, exists, listFiles, readBase64, writeBase64 } from './files';

const OLD = 'b2xk';
const NEW = 'bmV3';

/** Runs the task, in which each call that changes files is a step, and ends the app at the given one, if it exists. */
async function endAt(step: number, task: () => Promise<void>): Promise<boolean> {
  let steps = 0;
  const spies = (['create', 'write', 'delete', 'moveSync'] as const).map(name => {
    const go = File.prototype[name] as (...values: unknown[]) => void;
    return jest.spyOn(File.prototype, name).mockImplementation(function (this: File, ...values: unknown[]) {
      steps += 1;
      if (steps >= step) throw new Error('The app has ended');
      go.apply(this, values);
    });
  });
  await task().catch(() => {});
  for (const spy of spies) spy.mockRestore();
  return steps >= step;
}

it('holds the old file or the whole new one, wherever the app was ended', async () => {
  const found: (string | undefined)[] = [];
  for (let step = 1, hasEnded = true; hasEnded; step++) {
    const path = `${documentsFolder}/drawings/${step}.png`;
    await writeBase64(path, OLD);
    hasEnded = await endAt(step, () => writeBase64(path, NEW));
    expect(await listFiles(`${documentsFolder}/drawings`)).toContain(`${step}.png`);
    expect(await exists(path)).toBe(true);
    found.push(await readBase64(path));
    await writeBase64(path, OLD);
    expect(await readBase64(path)).toBe(OLD);
  }
  // The steps: create, write and rename the new file, delete the old one, and move the new one into its place.
  expect(found).toEqual([OLD, OLD, OLD, NEW, NEW, NEW]);
});
