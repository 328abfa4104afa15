import type { Point } from './arrange';
import type { GraphicContent, GraphicState } from './graphic';
import type { ProblemGraphicRecord } from './problem';

/**
 * The messages between the app and its local web pages, sent as JSON texts. Each page has one type for the messages
 * that it gets (`...PageInput`) and one for those that it sends (`...PageOutput`).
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
  /** What the child has built before. */
  state?: GraphicState;
  scale: 0;
}

/** Asks the app to show pictures to choose from (`variants`) or, without these, keys for digits. */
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

export type VimeoPageInput = Message<'config', { id: string | number }> | Signal<'pause'>;
/** While the film plays, "playing" comes again and again. */
export type VimeoPageOutput = PageReadyMessage | PageErrorMessage | Signal<'playing'> | Signal<'onEnd'>;

// memory: pairs of cards. The app plays a sound for each "turn" and "match".

export type MemoryPageInput = Message<
  'config',
  { numberOfRows: number; sequence: number; folder: string; groups: { name: number; image: string }[] }
>;
export type MemoryPageOutput =
  PageReadyMessage | PageErrorMessage | Signal<'turn'> | Signal<'match'> | Signal<'finish'>;

// trace-ui: letters, digits and shapes to trace. Sends "load" when it is ready.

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

// count-in-order, count-and-select, find-the-number. The messages "number" carry their number beside the type.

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

// draw-ui: colouring. Sends "load" when it is ready, each "step" of the drawing at once, and now and then a picture of
// all steps ("drawImage"). When the app sends "keep", the page sends a last picture if steps are missing in the one
// before, and then "kept". Messages with a picture carry it beside the type.

/** How far a stroke is drawn. */
export interface DrawStroke {
  last: Point;
  /** Where the last curve ended. */
  middle: Point;
  /** How far it still is from `middle` to the next dot of wax. */
  left: number;
}

/**
 * One change of the drawing: it is cleared, or a stroke goes on from `from` to these points. Without `from` it begins.
 */
export type DrawStep = Signal<'clear'> | { color: string; from?: DrawStroke; to: Point[] };

/** In "coloring", `draw` is the picture of the drawing so far, and `steps` are those that it doesn't show yet. */
export type DrawPageInput =
  | Message<'coloring', { id: string | number; contour: string; draw: string; steps?: readonly DrawStep[] }>
  | Signal<'clear'>
  | Signal<'getImage'>
  | Signal<'keep'>
  | Message<'color', string>;
export type DrawPageOutput =
  | Signal<'load'>
  /** The picture in "coloring" can't be read. The child begins with an empty sheet. */
  | Signal<'damaged'>
  /** The outlines can't be loaded now. The page tries again, and the child may draw without them. */
  | Signal<'unlined'>
  | LocalPageMessage<'log'>
  | { type: 'image'; image: string }
  | Message<'step', DrawStep>
  /** The picture shows all steps but the last ones; `later` tells how many these are. */
  | { type: 'drawImage'; image: string; later: number }
  | Signal<'kept'>
  | PageErrorMessage;
