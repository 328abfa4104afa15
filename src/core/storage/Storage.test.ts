import { keyValueStore } from '#/platform/keyValueStore';
import { CabinetService } from './CabinetService';
import { offlineCopies } from './offlineCopies';
import { Storage } from './Storage';

beforeEach(async () => {
  Storage.registerPerUserServices([]);
  await Storage.reset();
  for (const key of await keyValueStore.getAllKeys()) await keyValueStore.removeItem(key);
});

it('files values under the signed-in child, and the shared ones for all', async () => {
  await Storage.setItem('launched', 1);
  await Storage.setUser({ userId: 42 });
  await Storage.setItem('launched', 5);
  await Storage.setItem('deviceId', 'id');
  expect(await keyValueStore.getItem('launched')).toBe('1');
  expect(await keyValueStore.getItem('42:launched')).toBe('5');
  expect(await keyValueStore.getItem('deviceId')).toBe('"id"');
});

it.each([
  ['{"a":[1]}', { a: [1] }],
  ['1', 1],
  ['abc', 'abc'],
  ['', null],
])('reads the stored text %j as %j', async (text, value) => {
  await keyValueStore.setItem('key', text);
  expect(await Storage.getItem('key')).toEqual(value);
});

it('keeps a copy of a damaged record before it is overwritten', async () => {
  await keyValueStore.setItem('key', '{"a":[1');
  jest.spyOn(keyValueStore, 'setItem').mockRejectedValueOnce(new Error('The device is full'));
  expect(await Storage.getItem('key')).toBeNull();
  await Storage.changeItem('key', stored => ({ ...(stored ?? {}), b: 2 }));
  expect(await Storage.getItem('key')).toEqual({ b: 2 });
  expect(await keyValueStore.getItem('key.damaged')).toBe('{"a":[1');
});

it('lets services read what is stored of the new child, and forget it at sign-out', async () => {
  let pet: unknown;
  await keyValueStore.setItem('42:pet', '"cat"');
  Storage.registerPerUserServices([
    {
      configure: async () => {
        pet = await Storage.getItem('pet');
      },
      reset: () => {
        pet = undefined;
      },
    },
  ]);
  await Storage.setUser({ userId: 42 });
  expect(pet).toBe('cat');
  await Storage.reset();
  expect(pet).toBeUndefined();
});

it('forgets the personal offline copies when another account signs in', async () => {
  const write = (key: string) => offlineCopies.write(key, {});
  const hasCopies = async () => [
    Boolean(await offlineCopies.read('@req:UserApiLoadUser')),
    Boolean(await offlineCopies.read('@req:GlobalApiLanguages')),
  ];
  await Storage.setItem('authToken', 'first');
  write('@req:UserApiLoadUser');
  write('@req:GlobalApiLanguages');
  await Storage.setItem('authToken', 'first');
  expect(await hasCopies()).toEqual([true, true]);
  await Storage.setItem('authToken', 'second');
  expect(await hasCopies()).toEqual([false, true]);
});

it('counts what each child does', async () => {
  await Storage.setUser({ userId: 1 });
  expect(await CabinetService.isCabinetShown()).toBe(false);
  await CabinetService.setLaunched();
  await CabinetService.incrementCompletedTasksCount();
  await CabinetService.incrementCompletedTasksCount();
  expect(await CabinetService.isCabinetShown()).toBe(true);
  expect(await CabinetService.getCompletedTasksCount()).toBe(2);
  await Storage.setUser({ userId: 2 });
  expect(await CabinetService.isCabinetShown()).toBe(false);
  expect(await CabinetService.getCompletedTasksCount()).toBe(0);
});
