import type { Topic } from '#/core/content/Topic';
import { TOPIC_VIEWS } from '#/shared/catalogue/topicViews';
import { fetchPictures } from '#/shared/fetchPictures';

/** Pictures that every child sees first on the dashboard. */
const ALWAYS_THERE: number[] = [
  TOPIC_VIEWS['1-transparent'].backgroundImage,
  require('./images/shadow@opt.png'),
  require('./images/select-icon@opt.png'),
  require('./images/stars-yellow-264@opt.png'),
  require('./images/present-30@opt.png'),
  require('./images/check-purple-18@opt.png'),
  require('./images/check-white-18@opt.png'),
  require('./images/tab-rewards@opt.png'),
  require('./images/tab-collections@opt.png'),
];

/**
 * Loads the dashboard's first pictures while the splash still shows. Browsers would otherwise load them only when the
 * dashboard is already there.
 */
export function preloadPictures(topics: readonly Topic[]): void {
  const tabs = topics.flatMap(({ id }) => TOPIC_VIEWS[id]?.tabImage ?? []);
  fetchPictures(...tabs, ...ALWAYS_THERE);
}
