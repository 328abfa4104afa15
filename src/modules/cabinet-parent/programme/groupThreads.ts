import type { Category } from '#/core/content/Category';
import type { LogicProgramme } from './programme';

interface Group {
  id: number;
  name: string;
  threads: LogicProgramme['threads'];
}

/**
 * Groups threads by their parent categories, the one with the greatest weight first. Threads without a category are
 * left out.
 */
export function groupThreads(
  threads: LogicProgramme['threads'],
  categories: readonly Pick<Category, 'id' | 'name'>[],
): Group[] {
  const groups = new Map<number, Group>();
  for (const entry of threads) {
    const category = categories.find(({ id }) => id === entry.thread.category?.categoryId);
    if (!category?.name) continue;
    const group = groups.get(category.id) ?? { id: category.id, name: category.name, threads: [] };
    group.threads.push(entry);
    groups.set(category.id, group);
  }
  const getWeight = ({ threads: [first] }: Group) => first.thread.category?.weight ?? 0;
  return [...groups.values()].sort((one, other) => getWeight(other) - getWeight(one));
}
