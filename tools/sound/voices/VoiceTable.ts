/** All that is spoken in a language, so that a person can record it later under the same names. */
export interface VoiceTable {
  /** Announcements, by file name. */
  cabinet: Record<string, string>;
  /** compliment-1 is the first. */
  compliments: string[];
  /** encouragement-1 is the first. */
  encouragements: string[];
  collections: Record<string, string>;
  /** From zero to ten. */
  digits: string[];
  /** The way to the next world is closed. */
  solvePrevious?: string;
  /** Solved puzzles open pictures to colour. */
  colouring?: string;
  /** Solved puzzles fill a present. */
  present?: string;
  /** What Bromli says in the collections, by clip. */
  mentor?: Record<string, string>;
}
