/*
 * Shows the choices for the part picked in the menu as round tiles and passes on the one that is
 * pressed. `getChoices` gives each tile a skin change that is ready to use, and `choose` sends it
 * one of two ways: a colour goes straight to the store, a thing goes out as an event. The list
 * keeps no state of its own and doesn't mark what is worn; its props alone decide what it shows.
 */
import { useMemo } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { deviceEvents } from '#/core/deviceEvents';
import { appStore } from '#/core/store/appStore';
import { setSkin } from '#/core/store/dressUpActions';
import { useColorWords } from '#/shared/games/colorWords';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { useDressUpWords } from '../dressUpWords';
import type { Entity } from '../entities';
import { type Choice, getChoices } from './choices';

interface Props {
  entity: Entity;
  showsColors: boolean;
}

/** A colour changes at once. Clothes are put on by `Person`, which sinks for a moment and makes a face. */
function choose({ kind, skin }: Choice): void {
  // After the event the store is still unchanged. The skin is set only when the listener does so,
  // which leaves it time for its animation.
  if (kind === 'color') appStore.dispatch(setSkin(skin));
  else deviceEvents.emit('skin:change', skin);
}

/** The list of all colours or things for one part of the figure. */
export function ChoiceList({ entity, showsColors }: Props) {
  const { top, bottom, right } = useSafeArea();
  const { width, height } = useWindowDimensions();
  // Turning the window or a change of the safe area renders again but keeps the same choices.
  const choices = useMemo(() => getChoices(entity, showsColors), [entity, showsColors]);
  // In an upright window a single column leaves the figure more room.
  const columns = width > height ? 2 : 1;

  return (
    <View style={[styles.panel, { paddingRight: right }]}>
      <FlatList
        // With a key of its own, the list of another part begins at the top.
        key={`${entity} ${columns}`}
        data={choices}
        numColumns={columns}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <ChoiceTile entity={entity} choice={item} />}
        getItemLayout={(_, index) => ({ length: ROW, offset: GAP + top + ROW * index, index })}
        initialNumToRender={Math.ceil(height / ROW)}
        windowSize={5}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingTop: GAP + top, paddingBottom: GAP + bottom }}
      />
    </View>
  );
}

const SOUND = { groupName: 'dressUpSounds', soundName: 'variationSelect' };

function ChoiceTile({ entity, choice }: { entity: Entity; choice: Choice }) {
  const say = useDressUpWords();
  const sayColor = useColorWords();
  let name: string;
  // Tiles show no text, so this name is all that a screen reader has. A hat with id 3 is called by
  // the word for hat and "3"; without an id the word for none follows in brackets. Colours that
  // share a name are told apart from the second on: number 1 gives the name alone, number 2 adds
  // "2".
  if (choice.kind === 'thing') name = `${say(entity)} ${choice.id ?? `(${say('none')})`}`;
  else name = choice.number > 1 ? `${sayColor(choice.name)} ${choice.number}` : sayColor(choice.name);
  return (
    <SoundTouchable
      accessibilityLabel={name}
      sound={SOUND}
      style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
      onPress={() => choose(choice)}
    >
      <View style={styles.tile}>
        {choice.kind === 'color' ? (
          <View style={[styles.color, { backgroundColor: choice.color }]} />
        ) : (
          <ZImage source={choice.picture} resizeMode="contain" style={styles.picture} />
        )}
      </View>
    </SoundTouchable>
  );
}

/**
 * Half of it pads each side of a cell, so two neighbours stand one whole gap apart.
 */
const GAP = moderateScale(SPACING.tiny);
const TILE = moderateScale(72);
/**
 * Each cell has exactly this height, and `getItemLayout` counts on it: row 3 begins at `GAP + top
 * + 3 * ROW`. A margin on the cells or another padding at the top must be added there too, or the
 * list will draw the wrong rows while scrolling.
 */
const ROW = TILE + GAP;

const styles = StyleSheet.create({
  panel: { zIndex: 1, paddingHorizontal: GAP / 2, backgroundColor: 'white' },
  cell: { height: ROW, paddingHorizontal: GAP / 2 },
  tile: {
    width: TILE,
    height: TILE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: TILE / 2,
    backgroundColor: '#FFE8CD',
  },
  pressed: { transform: [{ scale: 0.92 }] },
  picture: { width: '68%', height: '68%' },
  color: { width: '68%', height: '68%', borderRadius: TILE, borderWidth: 1, borderColor: 'rgba(74, 63, 111, 0.2)' },
});
