import { type AppParts, appParts } from '#/core/appParts';
import { getApiUrl } from '#/core/http/ApiService';
import { getCurrentUser } from '#/core/identity';
import { getColorsContrastRatio } from '#/core/utilities/getColorsContrastRatio';
import { modifyHtmlSpaces } from '#/core/utilities/modifyHtmlSpaces';
import type { ThreadRecord } from '#contract/course';
import type { ProblemRecord } from '#contract/problem';
import { Animation } from './Animation';
import { cachedFile } from './cachedFile';
import { File } from './File';
import { fill } from './fill';
import { Narration } from './Narration';
import { ProblemGraphic } from './ProblemGraphic';
import { ProblemSettings } from './ProblemSettings';
import { Theory } from './Theory';
import { Thread } from './Thread';
import { Variant } from './Variant';

const LIGHT = '#FAFBFF';
const DARK = '#000000';

export type ProblemInput = Partial<ProblemRecord> & { thread?: Partial<ThreadRecord>; threads?: object[] };

/** One logic problem with everything that its view and its answer need. */
export class Problem {
  id = 0;
  name = '';
  /** Html. */
  content = '';
  contentImage: File | null = null;
  preview: File | null = null;
  emoji = '';
  emojis: File[] = [];
  confettiPattern = '';
  graphic: ProblemGraphic | null = null;
  internalNoteImage: File | null = null;
  theory: Theory | null = null;
  /** Shown before the first answer. */
  blockTheory: Theory | null = null;
  /** Hints behind parts of the graphic. */
  theories: Theory[] = [];
  variants: Variant[] = [];
  narration: Narration | null = null;
  settings = new ProblemSettings();
  thread: Thread | null = null;
  threads: object[] = [];
  /** False for a placeholder in a block whose problem is still on its way. */
  isLoaded = true;
  correctVariantsCount = 1;
  explanationImage?: File;
  background?: File;
  solutionNarration?: Narration;
  resultMedia?: Animation;
  complexity?: number;
  threadId?: number;
  targetLessonId?: number;

  constructor(record?: ProblemInput) {
    if (!record) return;
    fill(this, record);
    this.buildMedia(record);
    if (record.thread) this.thread = new Thread(record.thread);
    if (record.graphic) this.graphic = new ProblemGraphic(record.graphic);
    if (record.theory) this.theory = new Theory(record.theory);
    if (record.blockTheory) this.blockTheory = new Theory(record.blockTheory);
    if (record.narration) this.narration = new Narration(record.narration);
    if (record.solutionNarration) this.solutionNarration = new Narration(record.solutionNarration);
    this.settings = new ProblemSettings(record.settings);
    this.content = modifyHtmlSpaces(this.content);
    this.variants = (this.getSceneVariants() ?? record.variants ?? []).map(variant => new Variant(variant));
  }

  /** Whether the child types the answer in place of choosing a variant. */
  isAutoValidatingString(): boolean {
    return Boolean(this.settings.variants.isAutoValidatingString);
  }

  isMultiSelection(): boolean {
    return Boolean(this.settings.variants.isMultiSelection);
  }

  /** The text colour that reads best on the problem's background. */
  textDefaultColor(): string {
    const background = this.settings.view.backgroundColor || LIGHT;
    // The smaller the ratio, the stronger the contrast.
    return getColorsContrastRatio(LIGHT, background) <= getColorsContrastRatio(DARK, background) ? LIGHT : DARK;
  }

  private buildMedia(record: ProblemInput): void {
    if (record.background) this.background = new File(record.background.file);
    if (record.preview) this.preview = new File(record.preview);
    if (record.contentImage) this.contentImage = cachedFile(record.contentImage, 'content');
    if (record.explanationImage) {
      // The server sends the text of an svg only once. An explanation with the same picture takes it from
      // `contentImage`.
      const isSame = record.explanationImage.url === record.contentImage?.url;
      this.explanationImage = (isSame && this.contentImage) || cachedFile(record.explanationImage, 'content');
    }
    if (record.internalNoteImage) this.internalNoteImage = new File(record.internalNoteImage);
    if (record.resultMedia) this.resultMedia = new Animation(record.resultMedia);
    const emojiIds = this.emoji.replaceAll(':', '').split(/\s+/).filter(Boolean);
    this.emojis = emojiIds.map(id => new File({ id, url: `${getApiUrl()}/2.0/emoji/svg/${id}.svg` }));
  }

  /** The answer cards of a hand-built scene, with pictures of the app. They replace those that the server sends. */
  private getSceneVariants(): AppParts['sceneVariants'][number] | undefined {
    return getCurrentUser()?.experiments.mobile.quizzesV2 ? appParts.sceneVariants[this.id] : undefined;
  }
}
