/*
 * Builds the content of a board from two lists: the nodes and the pictures they show. A node
 * refers to its picture by its index in the picture list, so that list may only grow at its end.
 * The methods for pieces, zones and number boxes all go through the same adding step and differ in
 * the decorator they attach.
 */
import type { Box } from '../../contract/arrange';
import type { GraphicContent, GraphicDecorator, GraphicItem } from '../../contract/graphic';
import { gap, PALETTE, panel, toSvg } from './draw';

/**
 * The 94 wide gap runs from 3 to 97, and half of its 6 wide line reaches exactly to the edges of
 * the 100 box.
 */
export const EMPTY_BOX = toSvg(100, 100, gap(50, 50, 94));

/** Collects the nodes of a drawing and keeps each picture once. */
export class BoardBuilder {
  private readonly items: GraphicItem[] = [];
  private readonly pictures: GraphicContent['pictures'] = [];

  constructor(
    readonly width: number,
    readonly height: number,
  ) {}

  picture(name: string, svg: string): number {
    // Only the drawing is compared, so a repeated svg keeps the name it was first given.
    const known = this.pictures.findIndex(picture => picture.svg === svg);
    // Pushing returns the new length, so one less is the index: the first picture gets 0.
    return known === -1 ? this.pictures.push({ name, svg }) - 1 : known;
  }

  add(id: string, place: Box, picture: number | undefined, ...decorators: GraphicDecorator[]): void {
    this.items.push({ id, ...place, picture, decorators });
  }

  /** Lies behind everything else, as large as the board. */
  scenery(svg: string): void {
    const place = { x: 0, y: 0, width: this.width, height: this.height };
    // Put at the front, so it may be called after other nodes were added; picture indexes don't
    // change.
    this.items.unshift({ id: 'scenery', ...place, picture: this.picture('', svg), decorators: [] });
  }

  piece(id: string, centerX: number, centerY: number, size: number, name: string, svg: string): void {
    this.add(id, around(centerX, centerY, size), this.picture(name, svg), { name: 'Draggable', options: {} });
  }

  /** Room for several pieces; the label says what belongs there. */
  zone(id: string, place: Box, capacity: number, label: string, svg?: string): void {
    this.add(id, place, svg === undefined ? undefined : this.picture('', svg), {
      name: 'Droppable',
      options: { capacity },
    });
    // Labels the node that was just added, so nothing may be added in between.
    this.items[this.items.length - 1].label = label;
  }

  /** An empty box that takes one piece. */
  hole(id: string, centerX: number, centerY: number, size: number): void {
    this.zone(id, around(centerX, centerY, size), 1, 'box', EMPTY_BOX);
  }

  /** An empty box for a number that is typed. */
  number(id: string, centerX: number, centerY: number, width: number, height: number, value: number): void {
    const look = { fill: '#FFF6D9', line: PALETTE.orange, lineWidth: 6, dashed: true, radius: 24 };
    // The value only sets how many characters fit, 1 for 7 and 2 for 12, and isn't stored in the
    // node.
    this.add(
      id,
      { x: centerX - width / 2, y: centerY - height / 2, width, height },
      this.picture('number', toSvg(width, height, panel(4, 4, width - 8, height - 8, look))),
      { name: 'Inputable', options: { characterLimit: value > 9 ? 2 : 1 } },
    );
  }

  build(): GraphicContent {
    // Hands out the builder's own lists, so nodes added later would still show up in the result.
    return { width: this.width, height: this.height, pictures: this.pictures, items: this.items };
  }
}

export function around(centerX: number, centerY: number, size: number): Box {
  return { x: centerX - size / 2, y: centerY - size / 2, width: size, height: size };
}
