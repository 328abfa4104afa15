import type { ProblemSettingsRecord } from '#contract/problem';
import { fill } from './fill';

const TEXT_PER_GRAPHIC: Record<string, number> = { 'text-graphic-s': 3, 'text-graphic-l': 1 / 3 };

/**
 * How a problem is answered and laid out. If the server sends `variants`, `graphic` or `view`, the whole object
 * replaces the default one.
 */
export class ProblemSettings {
  /** The answer goes out by itself once it is complete. */
  autoAnswerSend = false;
  variants: Partial<ProblemSettingsRecord['variants']> = {
    anyIsRight: false,
    noBorder: false,
    isAutoValidatingString: false,
    isMultiSelection: false,
  };
  graphic: Partial<ProblemSettingsRecord['graphic']> = { isVerifiable: false };
  view: Partial<ProblemSettingsRecord['view']> = { preset: 'multiline-text-graphic-l', variantsInContent: false };

  constructor(record?: Partial<ProblemSettings>) {
    fill(this, record);
  }

  /** Text and graphic stand side by side. */
  isHorizontalContent(): boolean {
    return /^text-graphic-[lms]$/.test(this.view.preset ?? '');
  }

  /** Width of the text as a multiple of the graphic's. */
  getTextProportion(): number {
    return TEXT_PER_GRAPHIC[this.view.preset ?? ''] ?? 1;
  }
}
