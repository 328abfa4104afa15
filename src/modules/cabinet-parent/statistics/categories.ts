import { InfoTabsNames } from '#/core/enums';

/** The look of the four categories, in the order in which they are shown. */
export const CATEGORIES = [
  { id: InfoTabsNames.LOGIC, color: '#FFE3A8', image: require('../images/logic-icon-54@opt.png') },
  { id: InfoTabsNames.COURSES, color: '#CFE0FF', image: require('../images/courses-icon-54@opt.png') },
  { id: InfoTabsNames.GAMES, color: '#CDEFC7', image: require('../images/games-icon-54@opt.png') },
  { id: InfoTabsNames.OTHER, color: '#E7E3F8', image: require('../images/other-icon-54@opt.png') },
] as const;
