const SHADOWS = [
  require('./images/trophy-shadow-1@opt.png'),
  require('./images/trophy-shadow-2@opt.png'),
  require('./images/trophy-shadow-3@opt.png'),
  require('./images/trophy-shadow-4@opt.png'),
];

/** A cup's shadow, which is shown on an empty place of the shelves. */
export function getRandomTrophyShadowImage(): number {
  return SHADOWS[Math.floor(Math.random() * SHADOWS.length)];
}
