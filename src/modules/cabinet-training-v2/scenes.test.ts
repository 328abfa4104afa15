/*
 * Tries the possible answers of each scene against the server's judge, and expects a single one to
 * be accepted. A scene without `graphicVariants` takes one card at a time, the others fill their
 * zones through `bookZones`. A table of drops then checks `findZone` on its own.
 */
import { Passing } from '#/core/content/Passing';
import { getSceneProblem } from '../../../server/training/sceneProblems';
import { bookZones } from './bookZones';
import { findZone } from './findZone';
import { TRAINING_V2_PROBLEM_CONFIGS } from './sceneConfigs';
import { SCENE_IDS, SCENE_VARIANTS } from './sceneVariants';

/** All ways to lay the pictures into the zones, each in one place at most; 0 is an empty zone. */
function arrange(ids: number[], zoneCount: number): number[][] {
  // No zones still make one arrangement, the empty one. With `[]` here, `flatMap` would have
  // nothing to build on.
  if (zoneCount === 0) return [[]];
  // 0 isn't among `ids`, so it may repeat. Two pictures in two zones give 7 arrangements: 00, 01,
  // 02, 10, 12, 20, 21.
  return [0, ...ids].flatMap(id =>
    arrange(
      ids.filter(other => other !== id),
      zoneCount - 1,
    ).map(rest => [id, ...rest]),
  );
}

test.each(SCENE_IDS)('scene %d has exactly one answer that the server takes', id => {
  const { judge } = getSceneProblem(id)!;
  const config = TRAINING_V2_PROBLEM_CONFIGS[id];
  const { graphicVariants, correctSequence = [0] } = config;
  const passing = new Passing(id);
  const isRight = () => judge(passing.solution.content);
  if (!graphicVariants) {
    const right = SCENE_VARIANTS[id].filter(variant => {
      passing.setVariants([variant.id!]);
      return isRight();
    });
    expect(right).toHaveLength(1);
    return;
  }
  const ids = graphicVariants.map(variant => variant.id);
  // All orders go through the same `passing`, as nothing of the one before may stay in it.
  const right = arrange(ids, correctSequence.length).filter(held => {
    const isWhole = bookZones(config, held, passing);
    return isRight() && isWhole && passing.isDirty;
  });
  expect(right).toHaveLength(1);
});

const frame = (pageX: number, size = 100) => ({ pageX, pageY: 0, width: size, height: size });
/**
 * The zones span 0–100, 110–210 and 220–320. A picture 90 wide dropped at 80 has its middle at
 * 125: 75 from the first zone's, 35 from the second's, so zone 1 wins.
 */
const ZONES = [frame(0), frame(110), frame(220)];

test.each([
  ['into the free zone whose middle is nearest', 80, [0, 0, 0], 1],
  ['home when it touches none', 400, [0, 0, 0], -1],
  ['home when what it touches is taken', 0, [2, 0, 0], -1],
  ['back into its own zone when all it touches is taken', 0, [2, 1, 0], 1],
  ['on into a free zone beside its own', 150, [0, 1, 0], 2],
  ['out of its zone when it touches none', 400, [0, 1, 0], -1],
])('a dropped picture goes %s', (_, x, held, zone) => {
  expect(findZone(frame(x, 90), ZONES, held, 1)).toBe(zone);
});
