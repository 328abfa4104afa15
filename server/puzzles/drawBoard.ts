import { arrangeInZone, type Box } from '../../contract/arrange';
import type { GraphicContent, GraphicItem, GraphicState } from '../../contract/graphic';
import { panel, toSvg, write } from './draw';
import { embed } from './embed';

/** A board on paper: as it lies at the start, or with what a child has built. */
export function drawBoard({ width, height, pictures, items }: GraphicContent, state: GraphicState = {}): string {
  const drawAt = (picture: number | undefined, place: Box) =>
    picture === undefined ? '' : embed(pictures[picture].svg, place);
  const inside = ({ x, y, width: w, height: h }: GraphicItem) => ({
    x: x + w * 0.13,
    y: y + h * 0.13,
    width: w * 0.74,
    height: h * 0.74,
  });
  const emptyCard = ({ x, y, width: w, height: h }: GraphicItem) =>
    panel(x + 3, y + 3, w - 6, h - 6, { radius: 22, lineWidth: 5 });

  const nodes = items.map(item => {
    const node = state[item.id] ?? {};
    if ('replaceable' in node) {
      const list = item.decorators.find(decorator => decorator.name === 'Replaceable');
      return emptyCard(item) + drawAt(list?.options.pictures[node.replaceable.index], inside(item));
    }
    if ('inputable' in node) {
      return (
        drawAt(item.picture, item) +
        write(node.inputable.text, item.x + item.width / 2, item.y + item.height / 2, item.height * 0.56)
      );
    }
    if ('droppable' in node) {
      const lying = items.filter(({ id }) => node.droppable.items.includes(id));
      const isHole = item.decorators.some(({ name, options }) => name === 'Droppable' && options.capacity === 1);
      const pieces = lying.map(({ picture, width: w, height: h }, at) => {
        const { scale, places } = arrangeInZone(item, isHole, lying.length, Math.max(w, h));
        const [x, y] = [places[at].x - (w * scale) / 2, places[at].y - (h * scale) / 2];
        return drawAt(picture, { x, y, width: w * scale, height: h * scale });
      });
      return (isHole && lying.length ? emptyCard(item) : drawAt(item.picture, item)) + pieces.join('');
    }
    return 'draggable' in node ? '' : drawAt(item.picture, item);
  });
  return toSvg(width, height, nodes.join(''));
}
