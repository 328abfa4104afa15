/*
 * Guards the song table against slips in its text notation, by the songs' order and lengths, their
 * keys and their delays.
 */
import { NOTE_KEYS, SONGS } from './songs';

it('holds ten whole songs on eight keys', () => {
  const lengths = Object.entries(SONGS).map(([name, { notes }]) => [name, notes.length]);
  expect(lengths).toEqual([
    ['twinkleStar', 42],
    ['babyShark', 210],
    ['birthdaySong', 12],
    ['blackSheepSong', 37],
    ['jingleBellsSong', 45],
    ['littleLamb', 53],
    ['londonBridge', 48],
    ['oldMcdonald', 59],
    ['rowboatSong', 27],
    ['wheelsSong', 28],
  ]);
  for (const { notes } of Object.values(SONGS)) {
    // Every key used must be a real one; the parser only casts, so the compiler can't tell.
    expect(NOTE_KEYS).toEqual(expect.arrayContaining(notes.map(({ key }) => key)));
    expect([0, 0.2, 0.3, 0.4, 0.5, 0.6, 1, 1.5]).toEqual(expect.arrayContaining(notes.map(({ delay }) => delay)));
    expect(notes.at(-1)!.delay).toBe(1.5);
  }
});
