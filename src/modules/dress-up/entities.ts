import type { DressUpSkin } from '#/core/store/records';

/** What can be put on and taken off. */
export type ItemEntity = Exclude<keyof DressUpSkin, 'background' | `${string}Color`>;
/** What the child chooses between; "skin" has colours alone. */
export type Entity = ItemEntity | 'skin' | 'background';
/** What has a colour of its own. */
export type ColoredEntity = 'skin' | 'hair' | 'beard';
