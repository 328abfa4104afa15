import { useFocusEffect, useIsFocused, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect, useRef, useState } from 'react';
import { AppState, FlatList, StyleSheet, View } from 'react-native';
import { appStore } from '#/core/store/appStore';
import { setSkin } from '#/core/store/dressUpActions';
import { useEmitterValue } from '#/core/useEmitterValue';
import { captureException } from '#/platform/crashReports';
import { CloseIcon } from '#/shared/CloseIcon';
import { useCalmPress } from '#/shared/hooks/useCalmPress';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Waiting } from '#/shared/Waiting';
import { ZImage, ZImageBackground } from '#/shared/ZImage';
import { characters, type SavedCharacter } from './characters';
import type { DressUpRoutes } from './dressUpRoutes';
import { useDressUpWords } from './dressUpWords';
import { Person } from './person/Person';
import { PICTURES } from './wardrobe/pictures';

/** All figures that the child has dressed, and a button for a new one. */
export function DressUpList() {
  const navigation = useNavigation<StackNavigationProp<DressUpRoutes>>();
  const say = useDressUpWords();
  const { left, right } = useSafeArea();
  const list = useEmitterValue(characters, 'change', service => service.list);
  const { hasFailed, open } = useOpenCharacters();
  useLaterSaving();
  const isSeen = useIsSeen();
  const row = useRef<FlatList>(null);
  const hasNew = useRef(false);
  const remove = useCalmPress((id: string) => characters.remove(id));

  const dress = ({ id, skin }: SavedCharacter) => {
    // After the first of two quick presses, this list isn't the current screen any more.
    if (!navigation.isFocused()) return;
    appStore.dispatch(setSkin(skin));
    navigation.navigate('Marionette', { id });
  };
  const add = () => {
    if (!navigation.isFocused()) return;
    hasNew.current = true;
    dress(characters.add());
  };

  return (
    <ZImageBackground source={PICTURES.images['list-bg']} style={styles.screen}>
      <CloseIcon onClose={() => navigation.isFocused() && navigation.goBack()} />
      {list.length === 0 && <Waiting isOnDark hasFailed={hasFailed} onRetry={open} />}
      {list.length > 0 && (
        <FlatList
          ref={row}
          horizontal
          data={list}
          keyExtractor={({ id }) => id}
          renderItem={({ item, index }) => (
            <ListedCharacter
              name={`${say('character')} ${index + 1}`}
              character={item}
              isSeen={isSeen}
              onPress={() => dress(item)}
              onDelete={list.length > 1 ? () => remove(item.id) : undefined}
            />
          )}
          ListFooterComponent={
            <SoundTouchable accessibilityLabel={say('newCharacter')} style={styles.new} onPress={add}>
              <ZImage source={PICTURES.images['add-skin']} style={styles.plus} />
            </SoundTouchable>
          }
          initialNumToRender={3}
          maxToRenderPerBatch={3}
          windowSize={5}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={[styles.row, { paddingLeft: SIDE + left, paddingRight: SIDE + right }]}
          // A new figure stands at the end of the list, where the child finds it when it comes back.
          onContentSizeChange={() => {
            if (hasNew.current) row.current?.scrollToEnd({ animated: false });
            hasNew.current = false;
          }}
        />
      )}
    </ZImageBackground>
  );
}

function useOpenCharacters() {
  const [hasFailed, setFailed] = useState(false);
  const open = () => {
    setFailed(false);
    characters.open().catch(error => {
      captureException(error);
      setFailed(true);
    });
  };
  useEffect(open, []);
  return { hasFailed, open };
}

const saveAgain = () => characters.saveAgain();

/**
 * Tries again to save what a full device has refused, whenever the child comes back to the list, and whenever the app
 * is left or returned to.
 */
function useLaterSaving(): void {
  useFocusEffect(saveAgain);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', saveAgain);
    return () => subscription.remove();
  }, []);
}

/** Milliseconds in which the next screen slides over this one. */
const COVERING = 600;

/** Whether the list can be seen. Figures that can't be seen aren't drawn, as they would go on moving. */
function useIsSeen(): boolean {
  const isFocused = useIsFocused();
  const [isCovered, setCovered] = useState(false);
  useEffect(() => {
    if (isFocused) return;
    const timer = setTimeout(() => setCovered(true), COVERING);
    return () => {
      clearTimeout(timer);
      setCovered(false);
    };
  }, [isFocused]);
  return isFocused || !isCovered;
}

interface ListedCharacterProps {
  name: string;
  character: SavedCharacter;
  isSeen: boolean;
  onPress: () => void;
  /** Undefined for the only figure, which can't be deleted. */
  onDelete?: () => void;
}

const SOUND = { groupName: 'dressUpSounds', soundName: 'heroSelect' };

function ListedCharacter({ name, character, isSeen, onPress, onDelete }: ListedCharacterProps) {
  const say = useDressUpWords();
  return (
    <View style={styles.character}>
      <SoundTouchable accessibilityLabel={name} sound={SOUND} style={styles.figure} onPress={onPress}>
        <View style={styles.small}>{isSeen && <Person skin={character.skin} />}</View>
      </SoundTouchable>
      {onDelete && (
        <SoundTouchable accessibilityLabel={`${say('delete')}: ${name}`} style={styles.delete} onPress={onDelete}>
          <ZImage source={PICTURES.images.delete} style={styles.cross} />
        </SoundTouchable>
      )}
    </View>
  );
}

const SIDE = moderateScale(SPACING.xhuge);
const SMALLER = 0.8;
const WIDTH = moderateScale(200 * SMALLER);
const HEIGHT = moderateScale(350 * SMALLER);
/** Size of the button below a figure, large enough for a finger. */
const BELOW = Math.max(44, moderateScale(36));

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center' },
  row: { minWidth: '100%', alignItems: 'center', justifyContent: 'center' },
  character: { width: WIDTH + moderateScale(SPACING.medium), height: HEIGHT + BELOW, alignItems: 'center' },
  figure: { width: WIDTH, height: HEIGHT, alignItems: 'center', justifyContent: 'flex-end' },
  small: { transform: [{ scale: SMALLER }], transformOrigin: 'bottom' },
  delete: { width: BELOW, height: BELOW, alignItems: 'center', justifyContent: 'center' },
  cross: { width: moderateScale(34), height: moderateScale(34) },
  /** The picture for a new figure stands on the same line as the figures. */
  new: {
    height: HEIGHT + BELOW,
    justifyContent: 'flex-end',
    paddingBottom: BELOW,
    paddingHorizontal: moderateScale(SPACING.big),
  },
  plus: { width: moderateScale(132), height: moderateScale(224) },
});
