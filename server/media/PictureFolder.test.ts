import { mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { PictureFolder } from './PictureFolder';

const folder = mkdtempSync(join(tmpdir(), 'zendry-'));
afterAll(() => rmSync(folder, { recursive: true }));

test('pictures are kept up to the limit, and shown even where none can be kept', async () => {
  const pictures = new PictureFolder(join(folder, 'pictures'), 250);
  const draw = jest.fn(async () => Buffer.alloc(100));
  for (const name of ['a', 'b', 'b', 'c', 'd']) expect(await pictures.get(name, draw)).toHaveLength(100);
  expect(draw).toHaveBeenCalledTimes(4);
  await Promise.all([pictures.get('d', draw), pictures.get('e', draw), pictures.get('e', draw)]);
  expect(draw).toHaveBeenCalledTimes(5);
  expect(readdirSync(join(folder, 'pictures')).sort()).toEqual(['d', 'e']);

  writeFileSync(join(folder, 'file'), '');
  expect(await new PictureFolder(join(folder, 'file')).get('a', draw)).toHaveLength(100);
});
