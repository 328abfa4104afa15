export interface TopicView {
  /**
   * The address of the server's picture for which `tabImage` stands. While the server still names it, the app shows
   * `tabImage` and downloads nothing.
   */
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

/**
 * The look of each topic that the app knows, by the topic's id. The two with a name are looks that belong to no topic.
 */
export const TOPIC_VIEWS: Readonly<Record<string, TopicView>> = {
  1: view('#7446EE', require('./images/topics/tab-1@opt.png'), require('./images/topics/bg-1-present@opt.png')),
  '1-transparent': view(
    'transparent',
    require('./images/topics/tab-1@opt.png'),
    require('./images/topics/bg-1-transparent@opt.png'),
  ),
  3: view('#2E9455', require('./images/topics/tab-3@opt.webp'), require('./images/topics/bg-3@opt.png')),
  5: view('#C85A22', require('./images/topics/tab-5@opt.png'), require('./images/topics/bg-5@opt.png')),
  6: view('#43982F', require('./images/topics/tab-6@opt.png'), require('./images/topics/bg-6@opt.png')),
  11: view('#C9523F', require('./images/topics/tab-11@opt.webp'), require('./images/topics/bg-11@opt.png')),
  12: view('#12858A', require('./images/topics/tab-12@opt.png'), require('./images/topics/bg-12@opt.png')),
  14: view('#2F7CC4', require('./images/topics/tab-14@opt.webp'), require('./images/topics/bg-14@opt.png')),
  27: view('#C9523F', require('./images/topics/tab-27@opt.png'), require('./images/topics/bg-11@opt.png')),
  32: view('#2B7FB8', require('./images/topics/tab-video@opt.png'), require('./images/topics/bg-video@opt.png')),
  33: view(
    '#705EE2',
    require('./images/topics/tab-custom-games@opt.webp'),
    require('./images/topics/bg-custom-games@opt.png'),
  ),
  34: view(
    '#D25E10',
    require('./images/topics/tab-custom-learning-games@opt.webp'),
    require('./images/topics/bg-custom-learning-games@opt.png'),
  ),
  44: view('#C65367', require('./images/topics/tab-44@opt.png'), require('./images/topics/bg-44@opt.png')),
  46: view('#2E9455', require('./images/topics/tab-46@opt.png'), require('./images/topics/bg-46@opt.png')),
  49: view('#5268E3', require('./images/topics/tab-49@opt.png'), require('./images/topics/bg-49@opt.png')),
  personalSelection: view(
    '#9876F8',
    require('./images/topics/tab-personal-section@opt.png'),
    require('./images/topics/bg-personal-section@opt.png'),
  ),
};
