import { Platform, StyleSheet, type TextStyle } from 'react-native';
import { giveLineRoom } from './lineRoom';

const CLOSE: TextStyle = { fontFamily: 'NunitoBlack', fontSize: 100, lineHeight: 100 };

test.each(['android', 'ios'] as const)(
  'on %s letters get the room they need, and everything stays in its place',
  os => {
    jest.replaceProperty(Platform, 'OS', os);
    const give = (style: TextStyle) => StyleSheet.flatten(giveLineRoom({ ...CLOSE, ...style }));

    const free = give({ marginTop: 10, marginVertical: 6, padding: 2 });
    const [top, bottom] = [free.paddingTop, free.paddingBottom].map(Number);
    expect(top + 100 + bottom).toBeCloseTo(136.4 + 2 * 2, 0);
    expect([Number(free.marginTop) + Number(free.marginBottom) + top + bottom]).toEqual([
      expect.closeTo(10 + 6 + 2 * 2),
    ]);

    const fixed = give({ height: 120 });
    expect(Number(fixed.height) + Number(fixed.marginTop) + Number(fixed.marginBottom)).toBeCloseTo(120);
    // Lines with room enough, and words inside another text, stay as they are.
    expect(give({ lineHeight: 140 })).toEqual({ ...CLOSE, lineHeight: 140 });
    expect(giveLineRoom({ color: 'red' })).toEqual({ color: 'red' });
  },
);
