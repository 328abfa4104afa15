import type { Point } from './arrange';
import type { GraphicContent, GraphicState } from './graphic';
import type { ProblemGraphicRecord } from './problem';

/**
 * What the app and its local web pages say to each other: JSON texts of these records. For each page one type for
 * either direction.
 */
export interface LocalPageMessage<Type extends string = string, Data = unknown> {
  type: Type;
  data?: Data;
}

type Signal<Type extends string> = { type: Type };
type Message<Type extends string, Data> = { type: Type; data: Data };

export type PageReadyMessage = Signal<'webview-load'>;
export type PageErrorMessage = Message<'webview-error', { msg: string; [field: string]: unknown }>;

// problem-ui: a puzzle with a drawing

export interface ProblemPageData {
  graphic: Omit<ProblemGraphicRecord, 'content'> & { content: GraphicContent | null };
  texts: Record<string, string>;
  /** The arrangement to start from. */
  state?: GraphicState;
  scale: 0;
}

/** What the page asks the app to lay over the puzzle: pictures to choose from, or without `variants` the digit keys. */
export interface GraphicInputRequest {
  params?: { variants?: { svg: string }[]; canBeEmpty?: boolean };
}

export type ProblemPageInput =
  | Signal<'destroy'>
  | Message<'problem', ProblemPageData>
  | Signal<'theory:close'>
  | Message<'variant:select', { index: number }>
  | Message<'input:add', { char: number }>
  | Signal<'input:del'>;

export type ProblemPageOutput =
  | PageReadyMessage
  | PageErrorMessage
  | Message<'state', { state: { store: GraphicState }; isFilled: boolean }>
  | Signal<'item-changed'>
  | Message<'input-clicked', GraphicInputRequest>
  | Message<'variants', GraphicInputRequest>
  | Message<'theory-open', { id: number }>;

// vimeo-player: one film

export type VimeoPageInput = Message<'config', { id: string | number }>;
export type VimeoPageOutput = PageReadyMessage | PageErrorMessage | Signal<'onEnd'>;

// memory: pairs of cards. What its cards do is heard in the app.

export type MemoryPageInput = Message<
  'config',
  { numberOfRows: number; sequence: number; folder: string; groups: { name: number; image: string }[] }
>;
export type MemoryPageOutput =
  PageReadyMessage | PageErrorMessage | Signal<'turn'> | Signal<'match'> | Signal<'finish'>;

// trace-ui: letters, digits and shapes under the finger. Says "load" when it is ready.

export interface TraceBrush {
  size: number;
  /** "#" and six digits. */
  color: string;
  dashed: boolean;
}

export type TracePageInput = Message<
  'text',
  { name: string; type: string; userBrush: TraceBrush; placeholderBrush: TraceBrush }
>;
export type TracePageOutput =
  | Signal<'load'>
  | LocalPageMessage<'log'>
  | Signal<'finish'>
  | Signal<'trace'>
  | Signal<'trace:end'>
  | Signal<'placeholder:end'>
  | PageErrorMessage;

// one-line: a figure in one stroke

/** "config" carries the figure's SVG text, "reset" clears the child's line. */
export type OneLinePageInput = Signal<'destroy'> | Message<'config', string> | Signal<'reset'>;
export type OneLinePageOutput = PageReadyMessage | PageErrorMessage | Signal<'fail'> | Signal<'success'>;

// count-in-order, count-and-select, find-the-number. Their "number" stands beside the type, not in the data.

export type CountInOrderPageInput = Message<
  'config',
  {
    type: 'bee' | 'rabbit' | 'frog' | 'squirrel';
    offset: { top: number; left: number; right: number; bottom: number };
    sequence: { number: number; x: number; y: number }[];
    isIntro: boolean;
  }
>;
export type CountInOrderPageOutput =
  | PageReadyMessage
  | PageErrorMessage
  | { type: 'number'; number: number }
  | Signal<'wrong'>
  | Signal<'introFinished'>
  | Signal<'finish'>;

export type CountAndSelectPageInput = Message<'config', { ballCount: number }>;
export type CountAndSelectPageOutput =
  PageReadyMessage | PageErrorMessage | { type: 'number'; number: number } | Signal<'finish'>;

export type FindTheNumberPageInput = Message<'config', { number: number }>;
export type FindTheNumberPageOutput = PageReadyMessage | Signal<'consume'>;

// draw-ui: colouring. Says "load" when it is ready; its pictures stand beside the type, not in the data. Tells each
// "step" at once, and gives a picture of them as "drawImage" now and then. Asked to "keep" the drawing, it gives what
// isn't in a picture yet and then says "kept".

/** How far a crayon has come. */
export interface DrawStroke {
  last: Point;
  /** Where the last curve ended. */
  middle: Point;
  /** The way to the next touch. */
  left: number;
}

/** What a finger did to the sheet in a moment. Without `from` a stroke begins. */
export type DrawStep = Signal<'clear'> | { color: string; from?: DrawStroke; to: Point[] };

/** The steps are those that `draw` doesn't show yet. */
export type DrawPageInput =
  | Message<'coloring', { id: string | number; contour: string; draw: string; steps?: readonly DrawStep[] }>
  | Signal<'clear'>
  | Signal<'getImage'>
  | Signal<'keep'>
  | Message<'color', string>;
export type DrawPageOutput =
  | Signal<'load'>
  /** The drawing that came isn't a whole picture: the sheet lacks it. */
  | Signal<'damaged'>
  | LocalPageMessage<'log'>
  | { type: 'image'; image: string }
  | Message<'step', DrawStep>
  /** The picture shows all steps but this many of the latest. */
  | { type: 'drawImage'; image: string; later: number }
  | Signal<'kept'>
  | PageErrorMessage;
