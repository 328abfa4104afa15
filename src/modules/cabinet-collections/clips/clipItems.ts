import type { Animation } from '#/core/content/Animation';
import { roomScale } from '#/shared/scaling';
import type { ClipSection } from './clipSections';

/** An item of the list: a section's picture and name, or two of its clips, one above the other. */
export type ClipItem = { kind: 'header'; section: ClipSection } | { kind: 'column'; clips: Animation[] };

const WIDTHS = { header: roomScale(198), column: roomScale(120) };

export const getType = ({ kind }: ClipItem) => kind;
export const getWidth = ({ kind }: ClipItem) => WIDTHS[kind];

export const layOutClips = (sections: readonly ClipSection[]): ClipItem[] =>
  sections.flatMap((section): ClipItem[] => {
    const { clips } = section;
    return [
      { kind: 'header', section },
      ...clips.flatMap((_, index) =>
        index % 2 ? [] : { kind: 'column' as const, clips: clips.slice(index, index + 2) },
      ),
    ];
  });

/** The horizontal position at which each section begins. */
export function getSectionStarts(items: readonly ClipItem[]): number[] {
  let end = 0;
  return items.flatMap(item => {
    const start = end;
    end += getWidth(item);
    return item.kind === 'header' ? start : [];
  });
}
