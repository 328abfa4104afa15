import type { LevelPictures } from '#/core/appParts';

/** The pictures of each league, by the level at which it begins. */
export const LEVEL_PICTURES: Readonly<Record<number, LevelPictures>> = {
  1: {
    image12: require('./images/levels/1-12@opt.png'),
    image24: require('./images/levels/1-24@opt.png'),
    imageGoal: require('./images/levels/1-132@opt.png'),
    imageLeague: require('./images/levels/league-6@opt.png'),
    league30: require('./images/levels/1-30@opt.png'),
  },
  6: {
    image12: require('./images/levels/6-12@opt.png'),
    image24: require('./images/levels/6-24@opt.png'),
    imageGoal: require('./images/levels/6-132@opt.png'),
    imageLeague: require('./images/levels/league-6@opt.png'),
    league30: require('./images/levels/6-30@opt.png'),
  },
  11: {
    image12: require('./images/levels/11-12@opt.png'),
    image24: require('./images/levels/11-24@opt.png'),
    imageGoal: require('./images/levels/11-132@opt.png'),
    imageLeague: require('./images/levels/league-11@opt.png'),
    league30: require('./images/levels/11-30@opt.png'),
  },
  21: {
    image12: require('./images/levels/21-12@opt.png'),
    image24: require('./images/levels/21-24@opt.png'),
    imageGoal: require('./images/levels/21-132@opt.png'),
    imageLeague: require('./images/levels/league-21@opt.png'),
    league30: require('./images/levels/21-30@opt.png'),
  },
  31: {
    image12: require('./images/levels/31-12@opt.png'),
    image24: require('./images/levels/31-24@opt.png'),
    imageGoal: require('./images/levels/31-132@opt.png'),
    imageLeague: require('./images/levels/league-31@opt.png'),
    league30: require('./images/levels/31-30@opt.png'),
  },
  41: {
    image12: require('./images/levels/41-12@opt.png'),
    image24: require('./images/levels/41-24@opt.png'),
    imageGoal: require('./images/levels/41-132@opt.png'),
    imageLeague: require('./images/levels/league-41@opt.png'),
    league30: require('./images/levels/41-30@opt.webp'),
  },
  51: {
    image12: require('./images/levels/51-12@opt.png'),
    image24: require('./images/levels/51-24@opt.png'),
    imageGoal: require('./images/levels/51-132@opt.png'),
    imageLeague: require('./images/levels/league-51@opt.png'),
    league30: require('./images/levels/51-30@opt.png'),
  },
  61: {
    image12: require('./images/levels/61-12@opt.png'),
    image24: require('./images/levels/61-24@opt.png'),
    imageGoal: require('./images/levels/61-132@opt.png'),
    imageLeague: require('./images/levels/league-61@opt.png'),
    league30: require('./images/levels/61-30@opt.png'),
  },
  71: {
    image12: require('./images/levels/71-12@opt.png'),
    image24: require('./images/levels/71-24@opt.png'),
    imageGoal: require('./images/levels/71-132@opt.png'),
    imageLeague: require('./images/levels/league-71@opt.png'),
    league30: require('./images/levels/71-30@opt.png'),
  },
  81: {
    image12: require('./images/levels/81-12@opt.png'),
    image24: require('./images/levels/81-24@opt.png'),
    imageGoal: require('./images/levels/81-132@opt.png'),
    imageLeague: require('./images/levels/league-81@opt.png'),
    league30: require('./images/levels/81-30@opt.png'),
  },
  91: {
    image12: require('./images/levels/91-12@opt.png'),
    image24: require('./images/levels/91-24@opt.png'),
    imageGoal: require('./images/levels/91-132@opt.png'),
    imageLeague: require('./images/levels/league-91@opt.png'),
    league30: require('./images/levels/91-30@opt.webp'),
  },
  100: {
    image12: require('./images/levels/100-12@opt.png'),
    image24: require('./images/levels/100-24@opt.png'),
    imageLeague: require('./images/levels/league-100@opt.png'),
    league30: require('./images/levels/100-30@opt.png'),
  },
};
