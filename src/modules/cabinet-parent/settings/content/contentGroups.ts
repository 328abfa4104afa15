import { File } from '#/core/content/File';
import { i18n } from '#/core/language/i18n';
import { GAMES_CONFIG } from '#/shared/catalogue/gamesConfig';
import type { TextKey } from '#/translations/Translations';
import type { ActivityRecord } from '#contract/course';

/** Something that parents allow or not. */
export interface ContentEntry {
  id: ActivityRecord['id'];
  name: string;
  picture?: File;
  color?: string;
  /** The threads of a logic category: each is switched alone while the category itself is allowed. */
  parts?: ContentEntry[];
}

export interface ContentGroup {
  name: string;
  weight: number;
  entries: ContentEntry[];
}

interface GameCategory {
  title: TextKey;
  weight: number;
  games: (keyof typeof GAMES_CONFIG)[];
}

const GAME_CATEGORIES: readonly GameCategory[] = [
  {
    title: 'settings:ContentSettingsCategories.games.logic',
    weight: 200,
    games: ['game:battleship', 'game:virus', 'game:robotron', 'game:ygame', 'game:schulte'],
  },
  {
    title: 'settings:ContentSettingsCategories.games.art',
    weight: 160,
    games: ['game:dressUp', 'game:art', 'game:music', 'game:glade'],
  },
  {
    title: 'settings:ContentSettingsCategories.games.other',
    weight: 120,
    games: [
      'game:trace:capitalLetters:en',
      'game:trace:smallLetters:en',
      'game:trace:spellWords',
      'game:memory',
      'game:tamagotchi',
      'game:trace:digits',
      'game:trace:shapes',
      'game:countInOrder',
      'game:countAndSelect',
      'game:oneLine',
    ],
  },
];

const byWeight = (one: { weight?: number }, other: { weight?: number }) => (other.weight ?? 0) - (one.weight ?? 0);

/** The categories of the logic course; those without threads have nothing to switch. */
export function groupLogic(activities: readonly ActivityRecord[]): ContentGroup[] {
  const childrenOf = (parent: ActivityRecord, type: ActivityRecord['type']) =>
    activities.filter(({ type: own, item }) => own === type && item?.categoryId === parent.item?.id);
  return activities
    .filter(({ type, item }) => type === 'category' && item?.categoryId === null)
    .sort((one, other) => byWeight(one.item!, other.item!) || one.item!.id! - other.item!.id!)
    .map(top => ({
      name: top.name,
      weight: top.item?.weight ?? 0,
      entries: childrenOf(top, 'category')
        .map(category => ({
          ...toEntry(category),
          parts: childrenOf(category, 'thread')
            .sort((one, other) => byWeight(one.item!, other.item!))
            .map(toEntry),
        }))
        .filter(({ parts }) => parts.length > 0),
    }));
}

/** A course stands under one topic only: the first that any course named. */
export function groupCourses(activities: readonly ActivityRecord[]): ContentGroup[] {
  const groups: ContentGroup[] = [];
  for (const { name, weight } of activities.flatMap(({ item }) => item?.topics ?? [])) {
    if (!groups.some(group => group.name === name)) groups.push({ name, weight, entries: [] });
  }
  for (const course of activities) {
    const group = groups.find(({ name }) => course.item?.topics?.some(topic => topic.name === name));
    group?.entries.push(toEntry(course));
  }
  return groups.sort(byWeight);
}

export function groupGames(): ContentGroup[] {
  return GAME_CATEGORIES.map(({ title, weight, games }) => ({
    name: i18n.t(title),
    weight,
    entries: games.map(id => {
      const { name, view } = GAMES_CONFIG[id]();
      return { id, name: name(), picture: view.dashboardImage, color: view.dashboardColor };
    }),
  }));
}

function toEntry({ id, name, item }: ActivityRecord): ContentEntry {
  const picture = item?.preview ?? item?.view?.dashboardImage;
  return { id, name, picture: picture && new File(picture), color: item?.view?.dashboardColor };
}

export type ContentRow = { title: string } | { entry: ContentEntry };

/** One list for the page. A category that is switched off stands there in place of its threads. */
export function toRows(groups: readonly ContentGroup[], banned: ReadonlySet<ContentEntry['id']>): ContentRow[] {
  return groups
    .filter(({ entries }) => entries.length > 0)
    .flatMap(({ name, entries }) => [
      { title: name },
      ...entries
        .flatMap(entry => (entry.parts && !banned.has(entry.id) ? entry.parts : [entry]))
        .map(entry => ({ entry })),
    ]);
}
