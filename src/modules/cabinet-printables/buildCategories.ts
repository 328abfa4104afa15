import type { MaterialRecord, TopicRecord } from '#contract/course';

export interface ShowcaseCategory extends Pick<TopicRecord, 'id' | 'name' | 'weight'> {
  materials: MaterialRecord[];
}

/** The worksheets under their topics, the weightiest topic first. */
export function buildCategories(
  topics: readonly TopicRecord[],
  materials: readonly MaterialRecord[],
): ShowcaseCategory[] {
  return topics
    .map(({ id, name, weight }) => ({ id, name, weight, materials: materials.filter(({ topicId }) => topicId === id) }))
    .filter(category => category.materials.length > 0)
    .sort((a, b) => b.weight - a.weight);
}
