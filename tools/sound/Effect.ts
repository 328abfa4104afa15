import type { Voice } from './midi';

/** An effect is either a formula over the time t, or a few notes. */
export interface Effect {
  file: string;
  formula?: string;
  seconds: number;
  /** Shapes the formula's noise. */
  filter?: string;
  voices?: Voice[];
  /** Louder or quieter than a voice. */
  offset?: number;
}
