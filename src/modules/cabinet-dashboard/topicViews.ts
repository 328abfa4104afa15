export interface TopicView {
  /** The server's picture of the topic that `tabImage` stands for: while both agree, nothing is downloaded. */
  url: string;
  tabImage: number;
  backgroundImage: number;
  backgroundColor: string;
}

const view = (backgroundColor: string, tabImage: number, backgroundImage: number, url = ''): TopicView => ({
  url,
  tabImage,
  backgroundImage,
  backgroundColor,
});

/** Look of each topic that the app knows, by its id; the two names are looks without a topic of their own. */
export const TOPIC_VIEWS: Readonly<Record<string, TopicView>> = {
  1: view('#7446EE', require('./images/assets/tab-1@opt.png'), require('./images/assets/bg-1-present@opt.png')),
  '1-transparent': view(
    'transparent',
    require('./images/assets/tab-1@opt.png'),
    require('./images/assets/bg-1-transparent@opt.png'),
  ),
  3: view('#60C276', require('./images/assets/tab-3@opt.webp'), require('./images/assets/bg-3@opt.png')),
  5: view('#f28454', require('./images/assets/tab-5@opt.png'), require('./images/assets/bg-5@opt.png')),
  6: view('#5EBF46', require('./images/assets/tab-6@opt.png'), require('./images/assets/bg-6@opt.png')),
  11: view('#DF6F5F', require('./images/assets/tab-11@opt.webp'), require('./images/assets/bg-11@opt.png')),
  12: view('#40CDCD', require('./images/assets/tab-12@opt.png'), require('./images/assets/bg-12@opt.png')),
  14: view('#4993D7', require('./images/assets/tab-14@opt.webp'), require('./images/assets/bg-14@opt.png')),
  27: view('#DF6F5F', require('./images/assets/tab-27@opt.png'), require('./images/assets/bg-11@opt.png')),
  32: view('#6FBAFF', require('./images/assets/tab-video@opt.png'), require('./images/assets/bg-video@opt.png')),
  33: view(
    '#705EE2',
    require('./images/assets/tab-custom-games@opt.webp'),
    require('./images/assets/bg-custom-games@opt.png'),
  ),
  34: view(
    '#E7BC4E',
    require('./images/assets/tab-custom-learning-games@opt.webp'),
    require('./images/assets/bg-custom-learning-games@opt.png'),
  ),
  44: view('#C65367', require('./images/assets/tab-44@opt.png'), require('./images/assets/bg-44@opt.png')),
  46: view('#60C276', require('./images/assets/tab-46@opt.png'), require('./images/assets/bg-46@opt.png')),
  49: view('#647BF5', require('./images/assets/tab-49@opt.png'), require('./images/assets/bg-49@opt.png')),
  personalSelection: view(
    '#9876F8',
    require('./images/assets/tab-personal-section@opt.png'),
    require('./images/assets/bg-personal-section@opt.png'),
  ),
};
