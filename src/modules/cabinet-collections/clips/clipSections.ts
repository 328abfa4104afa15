import { Animation } from '#/core/content/Animation';
import { File } from '#/core/content/File';
import type { AnimationSectionRecord } from '#contract/collection';

export interface ClipSection {
  id: number;
  name: string;
  picture: File;
  /** Clips that the child has won come first, in the server's order. */
  clips: Animation[];
}

export function toClipSections(records: readonly AnimationSectionRecord[], wonIds: ReadonlySet<number>): ClipSection[] {
  return records.map(({ id, name, appImage, animations }) => ({
    id,
    name,
    picture: new File(appImage),
    clips: animations
      .map(record => Object.assign(new Animation(record), { opened: wonIds.has(record.id) }))
      .sort((a, b) => Number(b.opened) - Number(a.opened) || (a.opened ? 0 : b.weight - a.weight)),
  }));
}
