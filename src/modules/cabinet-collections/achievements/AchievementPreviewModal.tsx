/*
 * Shows one achievement in a NoteCard: the badge at the upper edge, then the title, the
 * description and, where the amounts are known, a ProgressBar. The achievement comes with the
 * modal's data, as CircleAchievement passes it, so nothing is loaded here. Closing is left to
 * onClose, which goes on to the card.
 */
import { StyleSheet, View } from 'react-native';
import type { ModalProps } from '#/core/modals/modals';
import { TEXT } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImageBackground } from '#/shared/ZImage';
import { ZSmartAsset } from '#/shared/ZSmartAsset';
import { useModalData } from '#/shell/useModalData';
import { NoteCard } from './NoteCard';
import { ProgressBar } from './ProgressBar';

/** Tells what the child has to do for an achievement, and how much of it is done. */
export function AchievementPreviewModal({ onClose }: ModalProps) {
  const { achievement } = useModalData<'AchievementPreviewModal'>();
  const { title, description, image, currentAmount, totalAmount } = achievement;
  const badge = (
    <ZImageBackground source={require('../images/achievement-bg-shadow@opt.png')} style={styles.badge}>
      <View style={styles.picture}>
        <ZSmartAsset url={image} resizeMode="contain" />
      </View>
    </ZImageBackground>
  );
  // The bar shows for 0 of 10, but not for a total of 0, by which ProgressBar would divide. The
  // ternary turns that case into null, because a bare 0 outside a Text is an error in React
  // Native.
  return (
    <NoteCard picture={badge} onClose={onClose}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.description}>{description}</Text>
      {currentAmount !== undefined && totalAmount ? <ProgressBar current={currentAmount} total={totalAmount} /> : null}
    </NoteCard>
  );
}

const styles = StyleSheet.create({
  badge: {
    width: moderateScale(114),
    height: moderateScale(114),
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: { width: moderateScale(98), height: moderateScale(98) },
  title: {
    ...textObject('bold', 'medium', 'header'),
    maxWidth: moderateScale(260),
    color: TEXT,
    textAlign: 'center',
  },
  description: {
    ...textObject('regular', 'small', 'text'),
    maxWidth: moderateScale(260),
    marginBottom: moderateScale(SPACING.tiny),
    color: TEXT,
    textAlign: 'center',
  },
});
