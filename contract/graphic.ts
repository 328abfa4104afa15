/**
 * The drawing of a puzzle that is played on the problem page, and the answer that the child builds there.
 *
 * The server answers with this document under the graphic's address; the page draws it; the answer goes back with the
 * passing. Node ids are lower-case letters and digits ("apple1", "zone2"): they are keys of the answer state, and keys
 * change their case on the way through the HTTP client.
 */
export interface GraphicContent {
  /** Size of the drawing in its own units; the page scales it to the room it has. */
  width: number;
  height: number;
  /** Each picture once; nodes name them by their place in this list. */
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
  /** Accessible name where the picture's own doesn't say enough; looked up in the graphic's `texts` first. */
  label?: string;
  /** None: the node is scenery. */
  decorators: GraphicDecorator[];
}

export type GraphicDecorator =
  /** Follows the finger. Without a zone it lies at home, its own place. */
  | { name: 'Draggable'; options: Record<string, never> }
  /** Takes up to `capacity` draggable nodes; a further one sends the oldest home. */
  | { name: 'Droppable'; options: { capacity: number } }
  /** Its picture is chosen from a list; -1 is the empty choice. */
  | { name: 'Replaceable'; options: { method: 'list'; pictures: number[]; canBeEmpty: boolean } }
  /** Takes digits. */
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
