export interface Piece {
  file: string;
  beatsPerMinute: number;
  beatsPerBar: number;
  /** One chord a bar. */
  chords: string;
  /** Which string of the chord is plucked when, in beats. */
  picking: [beat: number, string: number][];
  tunes: { instrument: number; from: number; notes: string; force: number; volume: number; side: number }[];
  pluck: number;
  pad: number;
  /** The volume at which the app plays the file. */
  volume: number;
  /** Decibels above the other pieces, which play under voices and sounds. */
  offset?: number;
}
