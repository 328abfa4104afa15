/**
 * The drawing of a puzzle that the child solves on the page `problem-ui`.
 *
 * The server sends this document with the problem, or at the graphic's `url`. The child's answer is a `GraphicState`.
 * Node ids consist of lower-case letters and digits ("apple1", "zone2"): they are keys of that state, and the HTTP
 * client would change capital letters in keys.
 */
export interface GraphicContent {
  /** Size of the drawing in its own units. The page scales it to fit. */
  width: number;
  height: number;
  /** Each picture once. Nodes refer to them by their index in this list. */
  pictures: GraphicPicture[];
  /** From back to front. */
  items: GraphicItem[];
}

export interface GraphicPicture {
  /** A whole svg document. */
  svg: string;
  /** What it shows, for people who can't see it. The graphic's `texts` may give it in the child's language. */
  name: string;
}

export interface GraphicItem {
  id: string;
  /** Top left corner and size, in units of the drawing. */
  x: number;
  y: number;
  width: number;
  height: number;
  picture?: number;
  /** Drawn in the middle of the node: numbers and signs, the same in every language. */
  text?: string;
  /** Name for screen readers, if the picture's own doesn't say enough. The graphic's `texts` translate its words. */
  label?: string;
  /** What the child can do with the node. Scenery has no decorators. */
  decorators: GraphicDecorator[];
}

export type GraphicDecorator =
  /** The child can drag the node into a zone. Outside of all zones it returns to its `x` and `y`, its home. */
  | { name: 'Draggable'; options: Record<string, never> }
  /** A zone for up to `capacity` draggable nodes. One more sends home the node that has been there for longest. */
  | { name: 'Droppable'; options: { capacity: number } }
  /** The child chooses the node's picture from `pictures`. The answer is an index in this list, or -1 for none. */
  | { name: 'Replaceable'; options: { method: 'list'; pictures: number[]; canBeEmpty: boolean } }
  /** The child types digits into the node. */
  | { name: 'Inputable'; options: { characterLimit: number } }
  /** A press opens a hint. */
  | { name: 'Explainable'; options: { theoryId: number } };

export type GraphicDecoratorName = GraphicDecorator['name'];

/** The graphic part of an answer, by node id. A draggable node that lies in no zone has no entry. */
export type GraphicState = Record<string, GraphicNodeState>;

export type GraphicNodeState =
  | { droppable: { items: string[] } }
  | { draggable: { target: string } }
  | { replaceable: { index: number } }
  | { inputable: { text: string } };

/** The state of a drawing in which each zone holds one node or none. */
export function fillZones(zones: Record<string, string | null>): GraphicState {
  const state: GraphicState = {};
  for (const [zone, node] of Object.entries(zones)) state[zone] = { droppable: { items: node ? [node] : [] } };
  for (const [zone, node] of Object.entries(zones)) if (node) state[node] = { draggable: { target: zone } };
  return state;
}
