/*
 * Lists the saved pictures in a horizontal row, where each can be deleted. `DressUpLibrary` holds
 * only the names; each `PictureCard` turns its name into a file address by itself and draws the
 * picture when that arrives. Loading is driven by two values, `latest` from the route and
 * `attempt` from the retry button, and a change of either reads the list again. Deleting takes the
 * name off the screen first and the file from the device afterwards.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { ART_PICTURES } from '#/modules/cabinet-art';
import { captureException } from '#/platform/crashReports';
import { getFileAddress } from '#/platform/files';
import { CloseIcon } from '#/shared/CloseIcon';
import { useCalmPress } from '#/shared/hooks/useCalmPress';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { LoadFailedView } from '#/shared/LoadFailedView';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale } from '#/shared/scaling';
import { ZImage, ZImageBackground } from '#/shared/ZImage';
import type { DressUpRoutes } from './dressUpRoutes';
import { useDressUpWords } from './dressUpWords';
import { deletePicture, getPictureFile, listPictures } from './savedPictures';
import { PICTURES } from './wardrobe/pictures';

/** The pictures that the child has taken of the figures. */
export function DressUpLibrary() {
  const navigation = useNavigation();
  // The screen can be opened without parameters, and `latest` is undefined then.
  const { latest } = useRoute<RouteProp<DressUpRoutes, 'Library'>>().params ?? {};
  const { left, right } = useSafeArea();
  const [names, setNames] = useState<string[]>();
  const [attempt, setAttempt] = useState(0);
  // Holds the number of the attempt that failed, not a flag, so a new attempt needs no reset. If
  // attempt 0 fails, this becomes 0 and the error view shows; a retry makes `attempt` 1, the two
  // differ, and the view goes away while the list is read.
  const [failedAttempt, setFailedAttempt] = useState<number>();

  // Reads the list again for each new `latest`, as a picture may still be saved while this screen already opens.
  // biome-ignore lint/correctness/useExhaustiveDependencies: looks again whenever there is a new one
  useEffect(() => {
    // Each run of the effect has its own flag. The cleanup lowers it, so a slow answer to an
    // earlier reading can't overwrite a later one.
    let isCurrent = true;
    listPictures().then(
      found => isCurrent && setNames(found),
      error => {
        // Reported even when the reading is out of date; only the screen's state depends on the
        // flag.
        captureException(error);
        if (isCurrent) setFailedAttempt(attempt);
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [latest, attempt]);

  const remove = useCalmPress((gone: string) => {
    // With no list loaded yet, `names` stays undefined, which the check below takes as still
    // loading and not as an empty library.
    setNames(names?.filter(name => name !== gone));
    // A picture that can't be deleted is there again next time.
    deletePicture(gone).catch(captureException);
  });

  // After the first of two quick presses the screen has lost its focus, so the second doesn't go
  // back one screen too far.
  const close = () => navigation.isFocused() && navigation.goBack();
  // A failure matters only while there is nothing to show. If a later reading fails, the names
  // already loaded stay on the screen.
  if (!names && failedAttempt === attempt) {
    return <LoadFailedView onRetry={() => setAttempt(attempt + 1)} onClose={close} />;
  }
  // `CloseIcon` comes after the list, so it lies above the pictures that scroll under it. For the
  // same reason the row starts further in on the left than it ends on the right.
  return (
    <ZImageBackground source={ART_PICTURES.desk} style={styles.screen}>
      <FlatList
        horizontal
        data={names}
        keyExtractor={name => name}
        renderItem={({ item, index }) => <PictureCard name={item} number={index + 1} onDelete={() => remove(item)} />}
        initialNumToRender={5}
        maxToRenderPerBatch={5}
        windowSize={5}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.row, { paddingLeft: BESIDE_CLOSE + left, paddingRight: SIDE + right }]}
      />
      <CloseIcon onClose={close} />
    </ZImageBackground>
  );
}

interface CardProps {
  name: string;
  /**
   * The place in the row, counted from 1, and not a fixed number of the picture: when picture 2 is
   * deleted, picture 3 becomes picture 2.
   */
  number: number;
  onDelete: () => void;
}

function PictureCard({ name, number, onDelete }: CardProps) {
  const say = useDressUpWords();
  const [address, setAddress] = useState<string>();
  useEffect(() => {
    // Until the address arrives, or if it can't be found, the card keeps its size and label and
    // just has no picture.
    getFileAddress(getPictureFile(name)).then(setAddress, captureException);
  }, [name]);
  // The delete button repeats this label, so that a screen reader tells the buttons of different
  // pictures apart.
  const label = `${say('picture')} ${number}`;
  return (
    <View style={styles.card}>
      <View role="img" accessibilityLabel={label} style={styles.picture}>
        {address && <ZImage source={address} resizeMode="contain" style={styles.whole} />}
      </View>
      <SoundTouchable accessibilityLabel={`${say('delete')}: ${label}`} style={styles.delete} onPress={onDelete}>
        <ZImage source={PICTURES.images['close-48']} style={styles.whole} />
      </SoundTouchable>
    </View>
  );
}

const SIDE = moderateScale(60);
const BESIDE_CLOSE = moderateScale(96);
/**
 * How far the delete button sticks out of the card's corner. Before scaling, 18 of its 48 points
 * of width lie outside, and the row's gap of 42 leaves 24 up to the next card, not counting the
 * tilt. It must be declared above `styles`, which reads it while the module loads.
 */
const OVERHANG = moderateScale(18);

/**
 * The picture is 236 wide in a card of 264, which leaves 14 on each side. Above it are 12 and
 * below it 26, as 274 − 12 − 236 = 26, so the white border is wider at the bottom. The tilt is on
 * the card, so the delete button turns with it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  row: { alignItems: 'center', gap: moderateScale(42) },
  card: {
    width: moderateScale(264),
    height: moderateScale(274),
    alignItems: 'center',
    paddingTop: moderateScale(12),
    borderRadius: moderateScale(16),
    backgroundColor: 'white',
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.25)',
    transform: [{ rotate: '-6deg' }],
  },
  picture: { width: moderateScale(236), height: moderateScale(236) },
  whole: { width: '100%', height: '100%' },
  delete: {
    position: 'absolute',
    top: -OVERHANG,
    right: -OVERHANG,
    width: moderateScale(48),
    height: moderateScale(52),
  },
});
