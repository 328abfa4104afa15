import { BOX_STATE } from '#/core/content/boxState';
import { File } from '#/core/content/File';
import { SideProblem } from '#/core/content/SideProblem';
import { buildTrack, isProblem } from './buildTrack';

/** The track as a row of problem numbers, with the pictures between them. */
function draw(problemCount: number, pictures: string, solved = 0): string {
  const problems = Array.from({ length: problemCount }, (_, index) => {
    const boxState = index < solved ? BOX_STATE.COMPLETED : BOX_STATE.UNAVAILABLE;
    return new SideProblem({ id: index + 1, boxState });
  });
  const images = [...pictures].map(url => new File({ url }));
  const track = buildTrack(problems, images);
  return track.map(item => (isProblem(item) ? item.id : item.image.url)).join(' ');
}

test.each([
  ['as many chunks as pictures, none behind the last', draw(7, 'abc'), '1 2 3 a 4 5 6 b 7'],
  ['more pictures than problems', draw(2, 'abc'), '1 a 2'],
  ['no pictures', draw(3, ''), '1 2 3'],
  ['finished chunks are gone, the open one is whole', draw(6, 'abc', 3), '3 4 b 5 6'],
  ['a chunk just finished is gone with its picture', draw(6, 'abc', 4), '5 6'],
  ['everything is solved', draw(6, 'abc', 6), ''],
])('%s', (_, track, expected) => {
  expect(track).toBe(expected);
});
