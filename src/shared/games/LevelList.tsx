import { useFocusEffect } from '@react-navigation/native';
import { Fragment, type ReactNode, type Ref, useCallback, useImperativeHandle, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { CloseIcon } from '#/shared/CloseIcon';
import type { AnySource } from '#/shared/getSource';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, roomScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { TrackList, type TrackListHandle } from '#/shared/TrackList';
import { textObject } from '#/shared/typography';
import { ZImage, ZImageBackground } from '#/shared/ZImage';
import { endAnnouncement } from './endAnnouncement';
import { useCloseGame } from './useCloseGame';

export interface LevelListHandle {
  /** Brings the item's column to the middle of the screen. */
  scrollToItem(index: number): void;
}

interface Props<Item> {
  ref?: Ref<LevelListHandle>;
  title: string;
  /** Stands in the lower left corner. */
  picture: AnySource;
  background: AnySource;
  /** Behind the background, for as long as it loads. */
  color: string;
  items: readonly Item[];
  renderItem: (item: Item, index: number) => ReactNode;
}

/** The levels of a game, two by two in a row that scrolls sideways. */
export function LevelList<Item>({ ref, title, picture, background, color, items, renderItem }: Props<Item>) {
  const close = useCloseGame();
  const { left, right, bottom } = useSafeArea();
  const track = useRef<TrackListHandle>(null);
  const scrollX = useSharedValue(0);
  const columns = useMemo(
    () => items.flatMap((_, index) => (index % 2 ? [] : [items.slice(index, index + 2)])),
    [items],
  );
  useFocusEffect(useCallback(() => endAnnouncement, []));
  useImperativeHandle(ref, () => ({ scrollToItem: index => track.current?.scrollToIndex(Math.floor(index / 2)) }), []);

  return (
    <ZImageBackground source={background} style={[styles.screen, { backgroundColor: color }]}>
      <View style={styles.corner}>
        <ZImage source={picture} style={styles.picture} />
      </View>
      <View style={styles.head}>
        <View style={[styles.beside, { minWidth: CROSS + left }]} />
        <Text style={styles.title}>{title}</Text>
        <View style={styles.beside} />
      </View>
      <TrackList
        ref={track}
        items={columns}
        getType={getType}
        getWidth={getWidth}
        renderItem={(column, place) => (
          <View style={styles.column}>
            {column.map((item, row) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the two places of a column
              <Fragment key={row}>{renderItem(item, 2 * place + row)}</Fragment>
            ))}
          </View>
        )}
        scrollX={scrollX}
        start={START + left}
        end={END + right}
        style={[styles.list, { bottom: GAP + bottom }]}
      />
      <CloseIcon onClose={close} />
    </ZImageBackground>
  );
}

interface LevelTileProps {
  name: string;
  onPress: () => void;
  /** Colours of the frame and of the ground inside it. */
  borderColor?: string;
  color?: string;
  /** A small picture on the upper right corner. */
  mark?: AnySource;
  /** A locked level can still be pressed: the game then shows which level is open. */
  isLocked?: boolean;
  children: ReactNode;
}

/** One level: its picture in a thick round frame. */
export function LevelTile({ name, onPress, borderColor = '#FFFFFF', color, mark, isLocked, children }: LevelTileProps) {
  return (
    <SoundTouchable accessibilityLabel={name} aria-disabled={isLocked} onPress={onPress} style={styles.tile}>
      <View style={[styles.frame, { borderColor, backgroundColor: color }]}>{children}</View>
      {mark && <ZImage source={mark} style={styles.mark} />}
    </SoundTouchable>
  );
}

const getType = () => 'column';
const getWidth = () => COLUMN_WIDTH;

const GAP = moderateScale(SPACING.small);
/** The cross with the room around it. */
const CROSS = moderateScale(90);
const START = roomScale(150);
const END = moderateScale(42);
const MARGIN = roomScale(6);
const TILE_WIDTH = roomScale(156);
const COLUMN_WIDTH = TILE_WIDTH + 2 * MARGIN;
const TITLE_TOP = moderateScale(SPACING.regular);
const TITLE = textObject('black', 'large', 'header');

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // The cub's ears stay below the cross.
  corner: {
    ...StyleSheet.absoluteFill,
    top: moderateScale(SPACING.big),
    alignItems: 'flex-start',
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
  picture: { width: 'auto', height: roomScale(360), maxHeight: '100%', aspectRatio: 204 / 360 },
  // The title stands in the middle, or beside the cross if the window is narrow.
  head: { flexDirection: 'row', marginTop: TITLE_TOP },
  beside: { flex: 1, minWidth: GAP },
  title: { ...TITLE, flexShrink: 1, color: '#FFFFFF', textAlign: 'center' },
  list: { top: TITLE_TOP + TITLE.lineHeight + GAP / 2 },
  // A low screen makes the tiles a little lower rather than cut them off.
  column: { height: '100%', alignItems: 'center', justifyContent: 'center' },
  tile: { flexShrink: 1, width: TILE_WIDTH, height: roomScale(126), margin: MARGIN },
  frame: {
    flex: 1,
    overflow: 'hidden',
    borderWidth: moderateScale(6),
    borderRadius: moderateScale(24),
    boxShadow: '0 6px 12px rgba(57, 65, 75, 0.25)',
  },
  mark: {
    position: 'absolute',
    top: -MARGIN,
    right: -MARGIN,
    width: roomScale(48),
    height: roomScale(48),
  },
});
