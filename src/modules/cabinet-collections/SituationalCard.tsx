import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  cancelAnimation,
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { CollectionCard } from '#/core/collections/CollectionCard';
import { CollectionsService } from '#/core/collections/CollectionsService';
import { useAppDispatch } from '#/core/store/appStore';
import { loadUser } from '#/core/store/authThunks';
import { setSessionAward } from '#/core/store/globalActions';
import { loadCollections } from '#/core/store/globalThunks';
import { captureException } from '#/platform/crashReports';
import { OWN_LAYER } from '#/platform/ownLayer';
import { ConfettiOverlay } from '#/shared/ConfettiOverlay';
import { moderateScale } from '#/shared/scaling';
import { AnimatedZImage } from '#/shared/ZImage';
import type { ShopRecord } from '#contract/collection';
import { buyCollectionCard } from './buyCollectionCard';

/**
 * Buys a sticker card as soon as the child has enough stars for one. The card appears in the middle with confetti, then
 * flies away into the collection.
 */
export function SituationalCard() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [card, setCard] = useState<CollectionCard | null>(null);
  const shop = useRef<ShopRecord>(undefined);
  const isBusy = useRef(false);

  const loadSituationalCard = useCallback(async () => {
    // Until a card is paid for, the server would offer the same one again.
    if (isBusy.current) return;
    isBusy.current = true;
    try {
      const { card: due } = await CollectionsService.getSituationalCard();
      // If a link has opened another screen meanwhile, nobody would see the card. It's bought when the child is back.
      if (!due || !navigation.isFocused()) return;
      dispatch(setSessionAward(1, 'cards'));
      setCard(due);
      shop.current = await buyCollectionCard(due, shop.current);
    } catch (error) {
      captureException(error);
      // The device already shows the card as bought and its stars as spent, which may be wrong now. The next visit asks
      // for the card again.
      await Promise.allSettled([dispatch(loadUser()), dispatch(loadCollections())]);
    } finally {
      isBusy.current = false;
    }
  }, [dispatch, navigation]);
  useFocusEffect(
    useCallback(() => {
      loadSituationalCard();
    }, [loadSituationalCard]),
  );

  return card && <Scene key={card.id} picture={card.background} onEnd={() => setCard(null)} />;
}

/** The springs end when the eye sees no more movement. With the usual threshold the confetti came a second later. */
const energyThreshold = 1e-4;
const ENTRANCE = { stiffness: 100, damping: 15, mass: 1, energyThreshold };
const EXIT = { stiffness: 20, damping: 20, mass: 1, energyThreshold };
const REST = 1600;

/** The card turns over in the middle, then spins away into the lower right corner. */
function Scene({ picture, onEnd }: { picture?: number; onEnd: () => void }) {
  // 0 hidden, 1 in the middle, 2 gone.
  const progress = useSharedValue(0);
  const [showConfetti, setShowConfetti] = useState(false);
  const end = useEffectEvent(onEnd);
  const { width, height } = useWindowDimensions();
  const offsetX = (width - moderateScale(108)) / 2;
  const offsetY = (height - moderateScale(120)) / 2;

  useEffect(() => {
    const finish = () => end();
    progress.set(
      withSequence(
        withSpring(1, ENTRANCE, () => {
          scheduleOnRN(setShowConfetti, true);
        }),
        withDelay(
          REST,
          withSpring(2, EXIT, () => {
            scheduleOnRN(finish);
          }),
        ),
      ),
    );
    return () => cancelAnimation(progress);
  }, [progress]);

  const flight = useAnimatedStyle(() => {
    const now = progress.get();
    const leave = (to: number) => interpolate(now, [1, 2], [0, to], Extrapolation.CLAMP);
    return {
      opacity: interpolate(now, [0, 1, 2], [0, 1, 0]),
      transform: [
        { translateX: leave(offsetX) },
        { translateY: leave(offsetY) },
        { rotateX: `${interpolate(now, [0, 1], [180, 0], Extrapolation.CLAMP)}deg` },
        { rotate: '2deg' },
        { scale: interpolate(now, [0, 1, 2], [0, 1, 0.4]) },
        { rotateZ: `${leave(360)}deg` },
      ],
    };
  });

  return (
    <View testID="situational-card" style={styles.layer}>
      {picture !== undefined && <AnimatedZImage source={picture} resizeMode="contain" style={[styles.card, flight]} />}
      {showConfetti && <ConfettiOverlay style={styles.confetti} />}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    inset: 0,
    zIndex: 100,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  card: { ...OWN_LAYER, width: moderateScale(270), height: moderateScale(300) },
  confetti: { position: 'absolute', inset: 0 },
});
