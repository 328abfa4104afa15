import { readBase64, writeBase64 } from '#/platform/files';
import type { DrawStep } from '#contract/pageMessages';
import { LatestSteps } from './LatestSteps';
import { StoredDrawing } from './StoredDrawing';

jest.mock('#/platform/crashReports');
jest.mock('#/platform/files');

const PICTURE = 'data:image/png;base64,';
const [first, second, third] = [1, 2, 3].map((x): DrawStep => ({ color: '#EC161E', to: [{ x, y: 0 }] }));

function open() {
  const steps = new LatestSteps('drawing:00001');
  return { steps, drawing: new StoredDrawing('00001.png', steps) };
}

it('comes back as it was when the app ended, whichever picture had reached the disk', async () => {
  let file: string | undefined;
  jest.mocked(readBase64).mockImplementation(async () => file);
  jest.mocked(writeBase64).mockImplementation(async (_path, base64) => {
    file = base64;
  });

  const { steps, drawing } = open();
  expect(await drawing.read()).toEqual({ image: '', steps: [] });
  steps.add(first);
  steps.add(second);
  await drawing.write(`${PICTURE}one`, 1);
  expect(await open().drawing.read()).toEqual({ image: `${PICTURE}one`, steps: [second] });

  jest.mocked(writeBase64).mockRejectedValueOnce(new Error('The disk is full'));
  steps.add(third);
  expect(await drawing.write(`${PICTURE}two`, 0)).toBe(false);
  await steps.keep();
  expect(await open().drawing.read()).toEqual({ image: `${PICTURE}one`, steps: [second, third] });
  // A page that had to load anew goes on from what it gave last.
  expect(await drawing.read()).toEqual({ image: `${PICTURE}two`, steps: [] });
});

it('never takes a drawing that cannot be read for an empty sheet', async () => {
  jest.mocked(writeBase64).mockClear();
  jest.mocked(readBase64).mockRejectedValueOnce(new Error('The connection is closed')).mockResolvedValue('one');
  const { drawing } = open();
  expect(await drawing.read()).toBeUndefined();
  expect(await drawing.save()).toBe(true);
  expect(writeBase64).not.toHaveBeenCalled();
  drawing.loadAgain();
  expect(await drawing.read()).toMatchObject({ image: `${PICTURE}one` });
});
