/** All lines of a language. A person can record them later under the same file names. */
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
  /** Said when the next world is still locked. */
  solvePrevious?: string;
  /** Says that solved puzzles win pictures to colour. */
  colouring?: string;
  /** Says that solved puzzles fill a present. */
  present?: string;
  /** What Bromli says in the collections, by clip. */
  mentor?: Record<string, string>;
}
