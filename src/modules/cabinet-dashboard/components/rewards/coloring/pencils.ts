const PENCILS: readonly number[] = [
  require('../../../images/coloring-reward/1@opt.png'),
  require('../../../images/coloring-reward/2@opt.png'),
  require('../../../images/coloring-reward/3@opt.png'),
  require('../../../images/coloring-reward/4@opt.png'),
  require('../../../images/coloring-reward/5@opt.png'),
  require('../../../images/coloring-reward/6@opt.png'),
  require('../../../images/coloring-reward/7@opt.png'),
  require('../../../images/coloring-reward/8@opt.png'),
  require('../../../images/coloring-reward/9@opt.png'),
  require('../../../images/coloring-reward/10@opt.png'),
  require('../../../images/coloring-reward/11@opt.png'),
  require('../../../images/coloring-reward/12@opt.png'),
  require('../../../images/coloring-reward/13@opt.png'),
  require('../../../images/coloring-reward/14@opt.png'),
];

/** The pencil that lies on a new page, by the page's number from 1. */
export const getPencil = (page: number): number => PENCILS[(page - 1) % PENCILS.length];
