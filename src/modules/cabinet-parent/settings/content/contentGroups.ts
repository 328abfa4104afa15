import { File } from '#/core/content/File';
import { i18n } from '#/core/language/i18n';
import { GAMES_CONFIG } from '#/shared/catalogue/gamesConfig';
import type { ActivityRecord } from '#contract/course';
import type { GameId, WebGameId } from '#contract/ids';

/** Something that parents can allow or forbid. */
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

const GAME_CATEGORY_WEIGHTS = [
  ['logic', 200],
  ['art', 160],
  ['other', 120],
] as const;

/**
 * The category of each game, in the order of the parents' list. Letters have one entry, which switches them in all
 * languages.
 */
const GAME_CATEGORIES: Record<GameId | WebGameId, (typeof GAME_CATEGORY_WEIGHTS)[number][0] | null> = {
  'game:battleship': 'logic',
  'game:virus': 'logic',
  'game:robotron': 'logic',
  'game:ygame': 'logic',
  'game:schulte': 'logic',
  'game:dressUp': 'art',
  'game:art': 'art',
  'game:music': 'art',
  'game:glade': 'art',
  'game:trace:capitalLetters:en': 'other',
  'game:trace:capitalLetters:de': null,
  'game:trace:capitalLetters:es-mx': null,
  'game:trace:smallLetters:en': 'other',
  'game:trace:smallLetters:es-mx': null,
  'game:trace:spellWords': 'other',
  'game:memory': 'other',
  'game:tamagotchi': 'other',
  'game:trace:digits': 'other',
  'game:trace:shapes': 'other',
  'game:countInOrder': 'other',
  'game:countAndSelect': 'other',
  'game:oneLine': 'other',
};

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

/** Lists each course under only one of its topics: the one that comes first in `activities`. */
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
  return GAME_CATEGORY_WEIGHTS.map(([category, weight]) => ({
    name: i18n.t(`settings:ContentSettingsCategories.games.${category}`),
    weight,
    entries: Object.entries(GAME_CATEGORIES)
      .filter(([, own]) => own === category)
      .map(([id]) => {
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

/**
 * The titles and entries of all groups in one list. A category that is switched off is listed itself, in place of its
 * threads.
 */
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
