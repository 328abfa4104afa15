/*
 * Checks the rules of the board for zones, spots, inputs and stored states, then the helpers
 * `arrange` and `findBox`, which work on positions. The board tests build small drawings with
 * `make`, where all items share one place and size because `Board` reads only ids and decorators.
 */
import { arrange } from '#contract/arrange';
import type { GraphicContent, GraphicDecorator } from '#contract/graphic';
import { Board } from './Board';
import { findBox } from './geometry';

const make = (nodes: Record<string, GraphicDecorator>): GraphicContent => ({
  width: 100,
  height: 100,
  pictures: [],
  items: Object.entries(nodes).map(([id, decorator]) => ({
    id,
    x: 0,
    y: 0,
    width: 10,
    height: 10,
    decorators: [decorator],
  })),
});
const piece: GraphicDecorator = { name: 'Draggable', options: {} };
const zone = (capacity: number): GraphicDecorator => ({ name: 'Droppable', options: { capacity } });

describe('Board', () => {
  const content = make({ small: zone(1), large: zone(3), a: piece, b: piece, c: piece });

  test('pieces move between zones and home; a full zone sends its oldest piece home', () => {
    const board = new Board(content);
    expect(board.place('a', 'small')).toBe(true);
    expect(board.place('a', 'small')).toBe(false);
    expect(board.place('b', 'small')).toBe(true);
    // `small` holds one piece, so `b` has pushed `a` out.
    expect(board.zoneOf('a')).toBeNull();
    board.place('b', 'large');
    board.place('a', 'large');
    // `b` came into `large` before `a`, and that order is kept. `c` lies at home and has no entry.
    expect(board.toState()).toEqual({
      small: { droppable: { items: [] } },
      large: { droppable: { items: ['b', 'a'] } },
      a: { draggable: { target: 'large' } },
      b: { draggable: { target: 'large' } },
    });
    expect(board.place('a', null)).toBe(true);
  });

  test('is filled when all pieces lie in zones, or when the zones are full', () => {
    const board = new Board(content);
    board.place('a', 'large');
    board.place('b', 'large');
    // `c` is still at home, and `large` holds two of three.
    expect(board.isFilled).toBe(false);
    board.place('c', 'small');
    expect(board.isFilled).toBe(true);
    const spare = new Board(make({ small: zone(1), a: piece, b: piece }));
    spare.place('b', 'small');
    // `a` stays at home, but the only zone is full.
    expect(spare.isFilled).toBe(true);
  });

  test('goes on from a stored state and drops what it does not know', () => {
    const spots = make({
      spot: { name: 'Replaceable', options: { method: 'list', pictures: [4, 5], canBeEmpty: true } },
      one: { name: 'Inputable', options: { characterLimit: 1 } },
      two: { name: 'Inputable', options: { characterLimit: 2 } },
    });
    const board = new Board(spots, { spot: { replaceable: { index: 9 } }, one: { inputable: { text: '7' } } });
    // Index 9 is beyond the two pictures, and `one` already holds its single digit.
    expect([board.choiceAt('spot'), board.type('one', 3), board.nextEmptyInput('one')]).toEqual([-1, false, 'two']);
    board.choose('spot', 1);
    // The spot has its picture now, but `two` is still empty.
    expect(board.isFilled).toBe(false);
    board.type('two', 1);
    expect(board.isFilled).toBe(true);
    expect(new Board(spots, board.toState()).toState()).toEqual(board.toState());
    expect(new Board(content, { large: { droppable: { items: ['a', 'gone'] } } }).zones.get('large')).toEqual(['a']);
  });
});

test('pieces share the room of a zone without growing or overlapping', () => {
  const box = { x: 0, y: 0, width: 300, height: 100 };
  expect(arrange(box, 3, 100)).toEqual({ scale: 1, places: [50, 150, 250].map(x => ({ x, y: 50 })) });
  const crowded = arrange(box, 8, 100);
  // At half size a piece takes 50 units, so two rows of six have room for eight.
  expect(crowded.scale).toBe(0.5);
  expect(new Set(crowded.places.map(({ x, y }) => `${x} ${y}`)).size).toBe(8);
});

test('a piece falls into the nearest zone within reach', () => {
  const boxes = new Map([
    ['left', { x: 0, y: 0, width: 100, height: 100 }],
    ['right', { x: 120, y: 0, width: 100, height: 100 }],
  ]);
  const find = (x: number, y: number) => findBox(boxes, { x, y }, 40);
  // At x 108 the left box is 8 away and the right one 12; at 114 it is 14 against 6. The fourth
  // point lies 30 below the right box, the last 50 below the left one, beyond the reach of 40.
  expect([find(50, 50), find(108, 50), find(114, 50), find(130, 130), find(50, 150)]).toEqual([
    'left',
    'left',
    'right',
    'right',
    null,
  ]);
});
