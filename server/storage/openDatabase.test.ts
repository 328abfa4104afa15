import {
  cpSync,
  existsSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  statSync,
  truncateSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { copyDatabase, keepSafe } from './copies';
import { openDatabase } from './openDatabase';
import { openFile } from './openFile';

const STARS = [{ service: 'stars', steps: ['CREATE TABLE stars (child TEXT, day TEXT) STRICT'] }];
const folders: string[] = [];
afterAll(() => {
  for (const folder of folders) rmSync(folder, { recursive: true });
});

function newFolder() {
  const folder = mkdtempSync(join(tmpdir(), 'zendry-'));
  folders.push(folder);
  return { folder, file: join(folder, 'zendry.sqlite') };
}

test.each<[string, (file: string) => void]>([
  ['overwritten', file => writeFileSync(file, 'x'.repeat(9000))],
  ['cut off', file => truncateSync(file, 5000)],
  ['emptied', file => truncateSync(file)],
  ['lost', file => rmSync(file)],
  [
    'begun anew',
    file => {
      rmSync(file);
      openFile(file).close();
    },
  ],
])('a database that was %s comes back from its copy', async (_, damage) => {
  const { folder, file } = newFolder();
  const before = openDatabase(folder, STARS);
  before.prepare("INSERT INTO stars VALUES ('Ann', 'Monday')").run();
  await copyDatabase(before);
  before.close();
  damage(file);

  const log = jest.spyOn(console, 'error').mockImplementation();
  const after = openDatabase(folder, STARS);
  expect(after.prepare('SELECT child FROM stars').pluck().all()).toEqual(['Ann']);
  expect(log).toHaveBeenCalledTimes(1);
  log.mockRestore();
  after.close();
});

test.each<[string, (log: string) => void]>([
  ['lost', log => rmSync(log)],
  ['cut off after its first page', log => truncateSync(log, 4152)],
  ['overwritten', log => writeFileSync(log, 'x'.repeat(9000))],
])('nothing is lost when the log was %s after a power cut', async (_, damage) => {
  jest.useFakeTimers();
  const { folder } = newFolder();
  const before = openDatabase(folder, STARS);
  const endCare = keepSafe(before);
  for (const child of ['Ann', 'Ben']) before.prepare("INSERT INTO stars VALUES (?, 'Monday')").run(child);
  jest.advanceTimersByTime(1000);
  const { folder: left, file } = newFolder();
  cpSync(folder, left, { recursive: true });
  await endCare();
  before.close();
  jest.useRealTimers();
  damage(`${file}-wal`);

  const after = openDatabase(left, STARS);
  expect(after.prepare('SELECT child FROM stars').pluck().all()).toEqual(['Ann', 'Ben']);
  after.close();
});

// Windows lets nobody delete an open file.
const testWhereOpenFilesCanGo = process.platform === 'win32' ? test.skip : test;

testWhereOpenFilesCanGo.each([
  ['file alone comes back with all that was stored', 'zendry.sqlite', ['Ann', 'Ben']],
  ['whole folder stays deleted', '', []],
])('when it is deleted under a running backend, the %s', async (_, deleted, children) => {
  const { folder } = newFolder();
  const before = openDatabase(folder, STARS);
  const endCare = keepSafe(before);
  before.prepare("INSERT INTO stars VALUES ('Ann', 'Monday')").run();
  await copyDatabase(before);
  before.prepare("INSERT INTO stars VALUES ('Ben', 'Monday')").run();
  rmSync(join(folder, deleted), { recursive: true });
  await endCare();
  before.close();

  const log = jest.spyOn(console, 'error').mockImplementation();
  const after = openDatabase(folder, STARS);
  expect(after.prepare('SELECT child FROM stars').pluck().all()).toEqual(children);
  log.mockRestore();
  after.close();
});

test('a copy is never replaced by a database that was begun anew', async () => {
  const family = newFolder();
  const before = openDatabase(family.folder, STARS);
  before.prepare("INSERT INTO stars VALUES ('Ann', 'Monday')").run();
  await copyDatabase(before);
  await copyDatabase(before);
  before.close();
  expect(readdirSync(family.folder)).toEqual(['copies', 'zendry.sqlite']);

  const { folder } = newFolder();
  const anew = openDatabase(folder, STARS);
  cpSync(join(family.folder, 'copies'), join(folder, 'copies'), { recursive: true });
  const log = jest.spyOn(console, 'error').mockImplementation();
  await copyDatabase(anew);
  log.mockRestore();
  anew.close();
  const kept = openFile(join(folder, readdirSync(folder).find(name => name.startsWith('kept-'))!));
  expect(kept.prepare('SELECT child FROM stars').pluck().all()).toEqual(['Ann']);
  kept.close();
});

test('damage never takes the place of a good copy', async () => {
  const { folder, file } = newFolder();
  const database = openDatabase(folder, STARS);
  database.exec(
    "INSERT INTO stars SELECT value, 'Monday' FROM json_each('[1,2,3,4,5,6,7,8,9]'), (SELECT * FROM pragma_function_list)",
  );
  await copyDatabase(database);
  database.pragma('wal_checkpoint(TRUNCATE)');
  database.pragma('shrink_memory');
  const bytes = readFileSync(file);
  writeFileSync(file, bytes.fill('x', bytes.length / 2));
  await expect(copyDatabase(database)).rejects.toThrow();
  database.close();

  const log = jest.spyOn(console, 'error').mockImplementation();
  const after = openDatabase(folder, STARS);
  expect(after.prepare("SELECT count(*) > 0 FROM stars WHERE child = '9'").pluck().get()).toBe(1);
  log.mockRestore();
  after.close();
});

test('a damaged database without a copy is reported, and not replaced by an empty one', () => {
  const { folder, file } = newFolder();
  openDatabase(folder, STARS).close();
  writeFileSync(file, 'x'.repeat(9000));
  expect(() => openDatabase(folder, STARS)).toThrow('no copy to put back');
  expect(existsSync(file)).toBe(true);
});

test('a database belongs to one backend and to one user of the machine', () => {
  const { folder, file } = newFolder();
  const first = openDatabase(folder, STARS);
  expect(() => openDatabase(folder, STARS)).toThrow(expect.objectContaining({ code: 'SQLITE_BUSY' }));
  // Windows keeps a user's files private by their folder.
  if (process.platform !== 'win32') expect(statSync(file).mode & 0o077).toBe(0);
  first.close();
});
