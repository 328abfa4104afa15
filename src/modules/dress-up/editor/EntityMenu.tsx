/*
 * Draws a scrolling column with a tile for each part and reports which one is pressed. The choice
 * itself belongs to the parent: a press goes up through `onChoose` and comes back as `active` and
 * `showsColors`, from which each tile works out how it looks. The tiles of hair and beard hold two
 * buttons, one for shapes and one for colours, and the second shows only while the part is chosen.
 * The only thing kept here is the animated height of each tile.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import type { AnySource } from '#/shared/getSource';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { useDressUpWords } from '../dressUpWords';
import type { Entity } from '../entities';
import { PICTURES } from '../wardrobe/pictures';

const { images } = PICTURES;

interface Row {
  entity: Entity;
  picture: AnySource;
  /** The part's colour can be chosen, too, with a second button. */
  hasColor?: boolean;
}

/**
 * The order here is the order on the screen. The entity is also the tile's key, so it may stand
 * here only once. `skin` needs no second button although its choices are colours, as it has
 * nothing else to choose.
 */
const ROWS: readonly Row[] = [
  { entity: 'skin', picture: images['entity-face'] },
  { entity: 'hair', picture: images['entity-hair'], hasColor: true },
  { entity: 'beard', picture: images['entity-mustache'], hasColor: true },
  { entity: 'pants', picture: images['entity-pants'] },
  { entity: 'jacket', picture: images['entity-jackets'] },
  { entity: 'shoes', picture: images['entity-shoes'] },
  { entity: 'scarf', picture: images['entity-scarf'] },
  { entity: 'glasses', picture: images['entity-glasses'] },
  { entity: 'bag', picture: images['entity-bag'] },
  { entity: 'hat', picture: images['entity-hat'] },
  { entity: 'background', picture: images['entity-bg'] },
];

interface Props {
  active: Entity;
  /**
   * Speaks of the active part only. The other tiles get it too, so it must be read together with
   * `isActive`.
   */
  showsColors: boolean;
  /**
   * The second argument decides whether the list shows colours or things.
   */
  onChoose: (entity: Entity, showsColors: boolean) => void;
}

/** The menu of the figure's parts. `ChoiceList` beside it shows the things for the chosen part. */
export function EntityMenu({ active, showsColors, onChoose }: Props) {
  const { top, bottom } = useSafeArea();
  return (
    <ScrollView
      style={styles.menu}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.column, { paddingTop: GAP + top, paddingBottom: GAP + bottom }]}
    >
      {ROWS.map(({ entity, picture, hasColor = false }) => (
        <EntityTile
          key={entity}
          entity={entity}
          picture={picture}
          hasColor={hasColor}
          isActive={entity === active}
          showsColors={showsColors}
          onChoose={onChoose}
        />
      ))}
    </ScrollView>
  );
}

/**
 * `hasColor` is required here, as `EntityMenu` fills in `false` where a row leaves it out.
 */
interface TileProps extends Required<Row> {
  isActive: boolean;
  showsColors: boolean;
  onChoose: Props['onChoose'];
}

/**
 * The button of a part. For hair and beard it gets longer when it's chosen, and a second one for the colours appears
 * below.
 */
function EntityTile({ entity, picture, hasColor, isActive, showsColors, onChoose }: TileProps) {
  const say = useDressUpWords();
  const isLong = hasColor && isActive;
  // Starts at the height that fits, so a tile that is already chosen when it appears doesn't grow
  // first. Later renders ignore this value; the effect below moves the height.
  const height = useSharedValue(isLong ? LONG : DISC);
  // Runs again only when the tile turns long or short, as the shared value stays the same object.
  // The run after mounting goes to the height that it already has.
  useEffect(() => {
    height.set(withTiming(isLong ? LONG : DISC, { duration: 200, easing: Easing.linear }));
  }, [height, isLong]);
  const growing = useAnimatedStyle(() => ({ height: height.get() }));

  // With hair active and `showsColors` false, the upper button is chosen and lit; with true, the
  // lower one is. An active `skin` counts as chosen but isn't lit, because only long tiles light a
  // button. Pressing the upper button again matters only for hair and beard, where it leads from
  // the colours back to the shapes; elsewhere it would change nothing and is ignored. It asks for
  // colours only for `skin`.
  return (
    <Animated.View style={[styles.tile, isActive && styles.active, growing]}>
      <Field
        name={say(entity)}
        picture={picture}
        isChosen={isActive && !(hasColor && showsColors)}
        isLit={isLong && !showsColors}
        onPress={() => (!isActive || hasColor) && onChoose(entity, entity === 'skin')}
      />
      {hasColor && (
        <View style={[styles.below, !isActive && styles.hidden]} aria-hidden={!isActive}>
          <Field
            name={`${say(entity)}: ${say('color')}`}
            picture={images['entity-color']}
            isChosen={isActive && showsColors}
            isLit={isLong && showsColors}
            onPress={() => onChoose(entity, true)}
          />
        </View>
      )}
    </Animated.View>
  );
}

interface FieldProps {
  name: string;
  picture: AnySource;
  /**
   * Goes to screen readers as the selected state; it changes nothing that can be seen.
   */
  isChosen: boolean;
  /**
   * Colours the disc, to show which of the two buttons in a long tile is in use.
   */
  isLit: boolean;
  onPress: () => void;
}

const SOUND = { groupName: 'dressUpSounds', soundName: 'entitySelect' };

function Field({ name, picture, isChosen, isLit, onPress }: FieldProps) {
  return (
    <SoundTouchable
      accessibilityLabel={name}
      accessibilityState={{ selected: isChosen }}
      sound={SOUND}
      style={styles.field}
      onPress={onPress}
    >
      <View style={[styles.disc, isLit && styles.lit]}>
        <ZImage source={picture} resizeMode="contain" style={styles.picture} />
      </View>
    </SoundTouchable>
  );
}

const GAP = moderateScale(SPACING.tiny);
/**
 * Width of every tile and height of a short one. With half of it as the radius a short tile is a
 * circle, and a long one keeps the same round ends.
 */
const DISC = moderateScale(86);
const LONG = moderateScale(156);
const BORDER = moderateScale(4);
/**
 * Unscaled, 156 - 86 - 4 = 66. Inside its borders a tile is 86 - 2 * 4 = 78 wide, which leaves 6
 * on either side of the disc.
 */
const FIELD = LONG - DISC - moderateScale(4);
/** Height of each of the two buttons in a long tile. Fingers may also land beside the pictures. */
const HALF = LONG / 2 - BORDER;

/**
 * Unscaled, a button is 156 / 2 - 4 = 74 high, and the lower one begins at 2 + 74 - 4 = 72. A
 * short tile has 78 inside its borders, so `overflow` cuts off the lower button except for its
 * upper 6. `hidden` makes that strip invisible and lets touches through. In a long tile both end
 * at 72 + 74 = 146, within the 148 there.
 */
const styles = StyleSheet.create({
  menu: { flexGrow: 0, flexShrink: 0 },
  column: { gap: GAP, paddingHorizontal: GAP },
  tile: {
    width: DISC,
    paddingTop: moderateScale(2),
    borderWidth: BORDER,
    borderRadius: DISC / 2,
    borderColor: 'white',
    backgroundColor: 'white',
    overflow: 'hidden',
  },
  active: { borderColor: '#4251AD' },
  field: { height: HALF, alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: FIELD,
    height: FIELD,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: FIELD / 2,
    backgroundColor: '#FFE8CD',
  },
  lit: { backgroundColor: '#FF782C' },
  below: { marginTop: moderateScale(-4) },
  hidden: { opacity: 0, pointerEvents: 'none' },
  picture: { width: '72%', height: '72%' },
});
