/*
 * Draws the torso with what is worn on it, and separately the back of a jacket, which `Person`
 * places behind the legs. A jacket is one item with up to three pictures: two are drawn here and
 * the sleeve by `Arm`, each found by the same worn id.
 */
import { StyleSheet, View } from 'react-native';
import { SvgView } from '#/platform/SvgView';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { renderBody, renderNeck } from '../wardrobe/bodyShapes';
import { DRESS_UP_ITEMS } from '../wardrobe/items';
import type { PictureItem } from '../wardrobe/types';
import { BodyPart } from './BodyPart';
import { useWorn } from './useWorn';
import { WornPicture } from './WornPicture';

/** A white shirt, and what is worn over it. */
export function PersonBody() {
  // These layers share one `zIndex` by default, so their order here decides what covers what: the
  // scarf is topmost. `findWorn` lists them the other way round, front first.
  return (
    <View style={styles.body}>
      <View style={styles.shape}>
        <SvgView xml={renderBody()} />
      </View>
      <BodyPart render={renderNeck} style={styles.shape} />
      <PersonJacket />
      <WornPicture entity="bag" />
      <WornPicture entity="scarf" />
    </View>
  );
}

const toSize = ({ width, height }: PictureItem['imageStyle']) => ({
  width: moderateScale(width),
  height: moderateScale(height),
});

function PersonJacket() {
  const body = DRESS_UP_ITEMS.jacket[useWorn('jacket') ?? 0]?.body;
  if (!body) return null;
  return <ZImage source={body.image} style={[styles.jacket, body.style, toSize(body.imageStyle)]} />;
}

/** The part of a jacket that hangs behind legs and arms. */
export function PersonJacketBack() {
  const back = DRESS_UP_ITEMS.jacket[useWorn('jacket') ?? 0]?.back;
  if (!back) return null;
  // `back.style` comes after the size and can override it; in `PersonJacket` the size comes last
  // and wins.
  return <ZImage source={back.image} style={[styles.jacket, toSize(back.imageStyle), back.style]} />;
}

const styles = StyleSheet.create({
  body: { width: moderateScale(86), height: moderateScale(74), alignItems: 'center' },
  shape: { position: 'absolute', zIndex: 1, width: '100%', height: '100%' },
  jacket: { position: 'absolute', zIndex: 1 },
});
