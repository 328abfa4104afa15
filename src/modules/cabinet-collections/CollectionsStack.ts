/*
 * Types the routes of the collections stack, of which only GifsPreview takes params, and maps
 * route names to analytics names. GifsPreview has no entry there, so looking it up gives
 * undefined.
 */
import type { StackScreenProps } from '@react-navigation/stack';

export type CollectionsStackParams = {
  Home: undefined;
  Heroes: undefined;
  Gifs: undefined;
  GifsPreview: { sectionId: number; clipId: number };
  Achievements: undefined;
  Rewards: undefined;
};

export type CollectionsScreenProps<Name extends keyof CollectionsStackParams> = StackScreenProps<
  CollectionsStackParams,
  Name
>;

/** The names that analytics have for the screens. */
export const COLLECTIONS_PAGE_NAMES: Readonly<Record<string, string | undefined>> = {
  Home: 'choice',
  Heroes: 'heroes',
  Gifs: 'animations',
  Achievements: 'achievements',
  Rewards: 'monthly_awards',
};
