/** The sections of the collections' first page, in two rows. `shift` moves a section to the right. */
export const COLLECTIONS_HOME_SECTIONS = [
  [
    {
      id: 'heroes',
      route: 'Heroes',
      name: 'cabinet:MentorCollections.heroes',
      picture: require('../images/heroes-section@opt.png'),
      color: '#79D57D',
      shift: 30,
    },
    {
      id: 'rewards',
      route: 'Rewards',
      name: 'cabinet:MentorCollections.rewards',
      picture: require('../images/rewards-section@opt.png'),
      color: '#FF7C5C',
      shift: 30,
    },
  ],
  [
    {
      id: 'gifs',
      route: 'Gifs',
      name: 'cabinet:MentorCollections.animations',
      picture: require('../images/gif-section@opt.png'),
      color: '#60C6FF',
      shift: -30,
    },
    {
      id: 'achievements',
      route: 'Achievements',
      name: 'cabinet:MentorCollections.achievements',
      picture: require('../images/achievement-section@opt.png'),
      color: '#8574EB',
      shift: -30,
    },
  ],
] as const;
