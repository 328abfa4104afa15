import { StyleSheet } from 'react-native';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';

type Picture = [source: number, width: number, height: number];

const VARIANTS: readonly (readonly [left: Picture, right: Picture])[] = [
  [
    [require('./assets/images/bg-asset-1-1@opt.png'), 174, 102],
    [require('./assets/images/bg-asset-1-2@opt.png'), 156, 156],
  ],
  [
    [require('./assets/images/bg-asset-2-1@opt.png'), 144, 192],
    [require('./assets/images/bg-asset-2-2@opt.png'), 174, 102],
  ],
  [
    [require('./assets/images/bg-asset-3-1@opt.png'), 174, 102],
    [require('./assets/images/bg-asset-3-2@opt.png'), 150, 180],
  ],
  [
    [require('./assets/images/bg-asset-4-1@opt.png'), 162, 156],
    [require('./assets/images/bg-asset-4-2@opt.png'), 174, 102],
  ],
  [
    [require('./assets/images/bg-asset-5-1@opt.png'), 174, 102],
    [require('./assets/images/bg-asset-5-2@opt.png'), 150, 156],
  ],
];

/** Pictures in the two lower corners. Each level has other ones than the level before. */
export function CornerPictures({ level }: { level: number }) {
  const [left, right] = VARIANTS[level % VARIANTS.length];
  return (
    <>
      <Corner side="left" picture={left} />
      <Corner side="right" picture={right} />
    </>
  );
}

function Corner({ side, picture: [source, width, height] }: { side: 'left' | 'right'; picture: Picture }) {
  const size = { width: moderateScale(width), height: moderateScale(height) };
  return <ZImage source={source} style={[styles.picture, { [side]: 0 }, size]} />;
}

const styles = StyleSheet.create({ picture: { position: 'absolute', bottom: 0, pointerEvents: 'none' } });
