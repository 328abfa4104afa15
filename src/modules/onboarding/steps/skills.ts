import type { TextKey } from '#/translations/Translations';

export interface Skill {
  image: number;
  /** The area. */
  title: TextKey;
  /** The question. */
  subtitle: TextKey;
}

/** Six questions for each age level, in their order. */
export const SKILLS: Readonly<Record<number, readonly Skill[]>> = {
  4: [
    {
      image: require('../images/skill-4-1@opt.png'),
      title: 'start:Ob3Steps.Skill.title1',
      subtitle: 'start:Ob3Steps.Skill.skill1',
    },
    {
      image: require('../images/skill-4-2@opt.png'),
      title: 'start:Ob3Steps.Skill.title2',
      subtitle: 'start:Ob3Steps.Skill.skill2',
    },
    {
      image: require('../images/skill-4-3@opt.png'),
      title: 'start:Ob3Steps.Skill.title3',
      subtitle: 'start:Ob3Steps.Skill.skill3',
    },
    {
      image: require('../images/skill-4-5@opt.png'),
      title: 'start:Ob3Steps.Skill.title5',
      subtitle: 'start:Ob3Steps.Skill.skill5',
    },
    {
      image: require('../images/skill-4-6@opt.png'),
      title: 'start:Ob3Steps.Skill.title6',
      subtitle: 'start:Ob3Steps.Skill.skill6',
    },
    {
      image: require('../images/skill-4-8@opt.png'),
      title: 'start:Ob3Steps.Skill.title8',
      subtitle: 'start:Ob3Steps.Skill.skill8',
    },
  ],
  5: [
    {
      image: require('../images/skill-5-1@opt.png'),
      title: 'start:Ob3Steps.Skill.title1',
      subtitle: 'start:Ob3Steps.Skill.skill9',
    },
    {
      image: require('../images/skill-5-2@opt.png'),
      title: 'start:Ob3Steps.Skill.title2',
      subtitle: 'start:Ob3Steps.Skill.skill2',
    },
    {
      image: require('../images/skill-5-4@opt.png'),
      title: 'start:Ob3Steps.Skill.title4',
      subtitle: 'start:Ob3Steps.Skill.skill4',
    },
    {
      image: require('../images/skill-5-5@opt.png'),
      title: 'start:Ob3Steps.Skill.title5',
      subtitle: 'start:Ob3Steps.Skill.skill10',
    },
    {
      image: require('../images/skill-5-6@opt.png'),
      title: 'start:Ob3Steps.Skill.title6',
      subtitle: 'start:Ob3Steps.Skill.skill6',
    },
    {
      image: require('../images/skill-5-8@opt.png'),
      title: 'start:Ob3Steps.Skill.title8',
      subtitle: 'start:Ob3Steps.Skill.skill8',
    },
  ],
  1: [
    {
      image: require('../images/skill-1-1@opt.png'),
      title: 'start:Ob3Steps.Skill.title1',
      subtitle: 'start:Ob3Steps.Skill.skill11',
    },
    {
      image: require('../images/skill-1-3@opt.png'),
      title: 'start:Ob3Steps.Skill.title3',
      subtitle: 'start:Ob3Steps.Skill.skill3',
    },
    {
      image: require('../images/skill-1-4@opt.png'),
      title: 'start:Ob3Steps.Skill.title4',
      subtitle: 'start:Ob3Steps.Skill.skill4',
    },
    {
      image: require('../images/skill-1-5@opt.png'),
      title: 'start:Ob3Steps.Skill.title5',
      subtitle: 'start:Ob3Steps.Skill.skill13',
    },
    {
      image: require('../images/skill-1-6@opt.png'),
      title: 'start:Ob3Steps.Skill.title6',
      subtitle: 'start:Ob3Steps.Skill.skill14',
    },
    {
      image: require('../images/skill-1-7@opt.png'),
      title: 'start:Ob3Steps.Skill.title7',
      subtitle: 'start:Ob3Steps.Skill.skill15',
    },
  ],
};
