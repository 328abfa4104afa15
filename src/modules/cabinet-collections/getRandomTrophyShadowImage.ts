const SHADOWS = [
  require('./images/trophy-shadow-1@opt.png'),
  require('./images/trophy-shadow-2@opt.png'),
  require('./images/trophy-shadow-3@opt.png'),
  require('./images/trophy-shadow-4@opt.png'),
];

/** Stands on the shelf where a cup isn't won yet. */
export function getRandomTrophyShadowImage(): number {
  return SHADOWS[Math.floor(Math.random() * SHADOWS.length)];
}
