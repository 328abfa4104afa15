/*
 * Lays out cups on two shelves that scroll sideways as one. The places are dealt out to the
 * shelves by their index, and each becomes a CupPlace with a piece of board under it. CupPlace
 * decides whether its place holds a won cup, and shows the cup or a random shadow. Presses go up
 * to the parent through onCupPress and onEmptyPlacePress.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { CollectionCard } from '#/core/collections/CollectionCard';
import { useTranslation } from '#/core/language/i18n';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { roomScale, SPACING } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { getRandomTrophyShadowImage } from '../getRandomTrophyShadowImage';
import { ROOM_FOR_MENTOR } from '../mentor/MentorContext';
import { isWon, type Place } from './seasonPlaces';

interface Props {
  /**
   * The order decides where a cup stands: of five places, 0, 2 and 4 go on the upper shelf, 1 and
   * 3 on the lower.
   */
  places: readonly Place[];
  isTutorial: boolean;
  onCupPress: (cup: CollectionCard) => void;
  /**
   * Also called for a place whose cup isn't won yet.
   */
  onEmptyPlacePress: () => void;
}

const EDGE = roomScale(72);

/** Two shelves with the cups. The first place is on the upper shelf, the second on the lower one, and so on. */
export function SeasonsDesk({ places, isTutorial, onCupPress, onEmptyPlacePress }: Props) {
  const { left, right } = useSafeArea();
  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[
        styles.desk,
        { paddingLeft: EDGE + left, paddingRight: EDGE + right + (isTutorial ? ROOM_FOR_MENTOR : 0) },
      ]}
    >
      <View style={styles.shelves}>
        {[0, 1].map(shelf => (
          <View key={shelf}>
            <View style={styles.cups}>
              {places
                .filter((_, index) => index % 2 === shelf)
                .map((place, index) => (
                  // biome-ignore lint/suspicious/noArrayIndexKey: a place is known by where it is
                  <CupPlace key={index} place={place} onCupPress={onCupPress} onEmptyPlacePress={onEmptyPlacePress} />
                ))}
            </View>
            <View style={styles.board}>
              {places
                .filter((_, index) => index % 2 === shelf)
                .map((_, index) => (
                  // biome-ignore lint/suspicious/noArrayIndexKey: as above
                  <ZImage key={index} source={require('../images/stand-desk@opt.png')} style={styles.plank} />
                ))}
            </View>
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

interface CupPlaceProps extends Pick<Props, 'onCupPress' | 'onEmptyPlacePress'> {
  place: Place;
}

function CupPlace({ place, onCupPress, onEmptyPlacePress }: CupPlaceProps) {
  const { t } = useTranslation();
  // The function is passed uncalled, so the place keeps the shadow it got on mounting. Calling it
  // in each render could change the picture while the child looks at it.
  const [shadow] = useState(getRandomTrophyShadowImage);
  // From here on, an empty place and a cup that isn't won count the same: shadow, general label
  // and onEmptyPlacePress. A won cup without a preview also shows the shadow, but its press still
  // goes to onCupPress.
  const cup = place && isWon(place) ? place : undefined;
  return (
    <SoundTouchable
      accessibilityLabel={cup?.name ?? t('cabinet:TrophyModal.title')}
      style={({ pressed }) => [styles.place, pressed && styles.pressed]}
      onPress={() => (cup ? onCupPress(cup) : onEmptyPlacePress())}
    >
      <ZImage source={cup?.preview ?? shadow} resizeMode="contain" style={styles.picture} />
    </SoundTouchable>
  );
}

/**
 * A plank is as wide as a place, 102, so the board ends where the row of cups does. The board
 * clips its content, which rounds the outer corners and leaves the joints between planks straight.
 */
const styles = StyleSheet.create({
  desk: { minWidth: '100%', alignItems: 'center', justifyContent: 'center' },
  shelves: { gap: roomScale(SPACING.medium) },
  cups: { flexDirection: 'row' },
  place: { width: roomScale(102), height: roomScale(102) },
  pressed: { transform: [{ scale: 0.95 }] },
  picture: { width: '100%', height: '100%' },
  board: { flexDirection: 'row', overflow: 'hidden', borderRadius: roomScale(SPACING.tiny) },
  plank: { width: roomScale(102), height: roomScale(SPACING.small) },
});
