import { useQuery } from '@tanstack/react-query';
import type { TopicRecord } from '#contract/course';
import { keepPicture, SHOWCASE_PICTURE_HEIGHT } from './keepPicture';
import { TopicApi } from './TopicApi';
import { SIDE_COURSES } from './trainingPath';

async function keepImage(topic: TopicRecord): Promise<TopicRecord> {
  const { dashboardImage } = topic;
  if (!dashboardImage?.url) return topic;
  return {
    ...topic,
    dashboardImage: { ...dashboardImage, url: await keepPicture(dashboardImage.url, SHOWCASE_PICTURE_HEIGHT) },
  };
}

/** All topics: the tabs of the dashboard, the shelves of the showcase and what stands on them. */
export function useTopics() {
  return useQuery({
    queryKey: ['topics'],
    queryFn: async () => {
      const topics = await TopicApi.list({}, SIDE_COURSES, '@req:DashboardScreenCabinetTopicList');
      return Promise.all(topics.map(keepImage));
    },
  });
}
