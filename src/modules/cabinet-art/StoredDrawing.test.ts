import { Storage } from '#/core/storage/Storage';
import { readBase64, readNewer, writeBase64 } from '#/platform/files';
import type { DrawStep } from '#contract/pageMessages';
import { LatestSteps } from './LatestSteps';
import { StoredDrawing } from './StoredDrawing';

jest.mock('#/platform/crashReports');
jest.mock('#/platform/files');

const PICTURE = 'data:image/png;base64,';
const [first, second, third] = [1, 2, 3].map((x): DrawStep => ({ color: '#EC161E', to: [{ x, y: 0 }] }));

beforeEach(() => Storage.removeItem('drawing:00001'));

function open() {
  const steps = new LatestSteps('drawing:00001');
  const showAgain = jest.fn();
  return { steps, showAgain, drawing: new StoredDrawing('00001.png', steps, showAgain) };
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
  // A page that has to load again gets the last picture that it sent, although this isn't stored.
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

it('puts its own strokes on top of what another tab has drawn', async () => {
  jest.mocked(readBase64).mockResolvedValue('one');
  jest.mocked(writeBase64).mockReset();
  const { steps, showAgain, drawing } = open();
  await drawing.read();
  steps.add(first);
  jest.mocked(readNewer).mockResolvedValueOnce('theirs');
  await drawing.write(`${PICTURE}mine`, 0);
  // The old page may send another picture before it's replaced.
  await drawing.write(`${PICTURE}mine, too`, 0);
  expect(showAgain).toHaveBeenCalledTimes(1);
  expect(writeBase64).not.toHaveBeenCalled();

  expect(await drawing.read()).toEqual({ image: `${PICTURE}theirs`, steps: [first] });
  await drawing.write(`${PICTURE}both`, 0);
  expect(writeBase64).toHaveBeenCalledWith('00001.png', 'both');
});

it('lays a damaged picture aside before another one takes its place', async () => {
  jest.mocked(readBase64).mockResolvedValue('half');
  jest.mocked(writeBase64).mockReset();
  const { drawing } = open();
  await drawing.read();
  drawing.layAside();
  await drawing.write(`${PICTURE}new`, 0);
  expect(jest.mocked(writeBase64).mock.calls).toEqual([
    [expect.stringMatching(/^00001-.+\.png$/), 'half'],
    ['00001.png', 'new'],
  ]);
});
