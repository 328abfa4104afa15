/*
 * Draws one badge and opens AchievementPreviewModal for it. The state decides the look:
 * NOT_COMPLETED gets a dark cover with a lock, NOT_FULLY_COMPLETED gets a label with the amounts,
 * and any other state shows the bare picture. The badge can be pressed in every state, and the
 * modal receives the whole achievement.
 */
import { StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { ModalService } from '#/core/modals/ModalService';
import { TEXT } from '#/shared/colors';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { roomScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { ZSmartAsset } from '#/shared/ZSmartAsset';
import { ACHIEVEMENTS_STATES, type Badge } from './chains';

/** An achievement as a round badge. A press opens its description. */
export function CircleAchievement({ achievement, state }: Badge) {
  const { title, image, currentAmount, totalAmount } = achievement;
  // The press is reported before the modal is asked for, so it counts whether or not the modal
  // opens.
  const open = () => {
    Analytics.reportEvent('collections_card_showed', { page_name: 'achievements' }, ['appsFlyer']);
    ModalService.tryToActivateModal('AchievementPreviewModal', { achievement });
  };
  // Only this state darkens the picture. A partly completed achievement keeps it clear and shows
  // its progress on the label, such as 3/10.
  const isLocked = state === ACHIEVEMENTS_STATES.NOT_COMPLETED;
  return (
    <SoundTouchable
      accessibilityLabel={title}
      style={({ pressed }) => [styles.badge, pressed && styles.pressed]}
      onPress={open}
    >
      <ZImage source={require('../images/achievement-bg-shadow@opt.png')} style={styles.ground} />
      <View style={[styles.picture, isLocked && styles.round]}>
        <ZSmartAsset url={image} resizeMode="contain" />
        {isLocked && (
          <View style={styles.cover}>
            <ZImage source={require('../images/lock-48@opt.png')} style={styles.lock} />
          </View>
        )}
      </View>
      {state === ACHIEVEMENTS_STATES.NOT_FULLY_COMPLETED && (
        <View style={styles.label}>
          <Text style={styles.amount}>{`${currentAmount}/${totalAmount}`}</Text>
        </View>
      )}
    </SoundTouchable>
  );
}

const SIZE = roomScale(108);

/**
 * The radius of 49 is half the picture's 98, which clips the square cover to a circle; only locked
 * badges need that. The label hangs a little below the badge through its negative bottom, and it's
 * placed outside the clipped view so that it isn't cut off.
 */
const styles = StyleSheet.create({
  badge: {
    width: SIZE,
    height: SIZE,
    marginHorizontal: roomScale(9),
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { transform: [{ scale: 0.95 }] },
  ground: { position: 'absolute', width: SIZE, height: SIZE },
  picture: { width: roomScale(98), height: roomScale(98) },
  round: { overflow: 'hidden', borderRadius: roomScale(49) },
  cover: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  lock: { width: roomScale(48), height: roomScale(48) },
  label: {
    position: 'absolute',
    bottom: roomScale(-SPACING.xtiny),
    height: roomScale(20),
    justifyContent: 'center',
    paddingHorizontal: roomScale(SPACING.small),
    borderRadius: roomScale(10),
    backgroundColor: 'white',
  },
  amount: { ...textObject('bold', 'small', 'header'), color: TEXT },
});
