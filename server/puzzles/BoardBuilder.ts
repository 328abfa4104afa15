import type { GraphicContent, GraphicDecorator, GraphicItem } from '../../contract/graphic';

type Place = Pick<GraphicItem, 'x' | 'y' | 'width' | 'height'>;

/** Collects the nodes of a drawing and keeps each picture once. */
export class BoardBuilder {
  private readonly items: GraphicItem[] = [];
  private readonly pictures: GraphicContent['pictures'] = [];

  constructor(
    readonly width: number,
    readonly height: number,
  ) {}

  picture(name: string, svg: string): number {
    const known = this.pictures.findIndex(picture => picture.svg === svg);
    return known === -1 ? this.pictures.push({ name, svg }) - 1 : known;
  }

  add(id: string, place: Place, picture: number | undefined, ...decorators: GraphicDecorator[]): void {
    this.items.push({ id, ...place, picture, decorators });
  }

  /** Scenery in the size of the whole board. */
  scenery(svg: string): void {
    this.add(
      `scenery${this.items.length}`,
      { x: 0, y: 0, width: this.width, height: this.height },
      this.picture('', svg),
    );
  }

  piece(id: string, centerX: number, centerY: number, size: number, name: string, svg: string): void {
    this.add(id, around(centerX, centerY, size), this.picture(name, svg), { name: 'Draggable', options: {} });
  }

  build(): GraphicContent {
    return { width: this.width, height: this.height, pictures: this.pictures, items: this.items };
  }
}

export function around(centerX: number, centerY: number, size: number): Place {
  return { x: centerX - size / 2, y: centerY - size / 2, width: size, height: size };
}
