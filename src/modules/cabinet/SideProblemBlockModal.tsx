/*
 * Tells the child that packs are solved in order, with one button that does nothing but close the
 * card. The button doesn't call `onClose` itself: it starts the closing animation through `frame`,
 * and `onClose` is given to `AnimatedCardFrame`. The theme from the modal's data serves only for
 * the analytics event.
 */
import { StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { useTranslation } from '#/core/language/i18n';
import type { ModalProps } from '#/core/modals/modals';
import { INK } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { useModalData } from '#/shell/useModalData';
import { AnimatedCardFrame, useCardFrame } from './AnimatedCardFrame';
import { CardButton } from './CardButton';
import { SOFT_INK } from './colors';

/** Asks to solve the packs in their order. */
export function SideProblemBlockModal({ onClose }: ModalProps) {
  const { t } = useTranslation();
  const { theme_id } = useModalData<'SideProblemBlockModal'>();
  // One call ties two things together: it takes the callback that reports the card as shown, and
  // returns the ref that must be given to `AnimatedCardFrame` for the button to work.
  const frame = useCardFrame(() => Analytics.reportEvent('solve_tasks_in_order_showed', { theme_id }));
  const picture = {
    color: '#FFF3DC',
    content: (
      <ZImage
        source={require('./images/side-problem-block-image@opt.png')}
        style={styles.picture}
        resizeMode="contain"
      />
    ),
  };

  // The optional call on `frame.current` makes a press harmless while no card is attached to the
  // ref.
  return (
    <AnimatedCardFrame ref={frame} onClose={onClose} height={270} picture={picture}>
      <View style={styles.column}>
        <Text role="heading" style={[textObject('bold', 'big', 'header'), { color: INK }, styles.text]}>
          {t('course:SideProblemBlockModal.title')}
        </Text>
        <Text style={[textObject('regular', 'small', 'text'), { color: SOFT_INK }, styles.text]}>
          {t('course:SideProblemBlockModal.subtitle')}
        </Text>
        <CardButton
          isWide
          text={t('course:SideProblemBlockModal.buttonText')}
          onPress={() => frame.current?.runCloseAnimation()}
        />
      </View>
    </AnimatedCardFrame>
  );
}

/**
 * `alignSelf: 'stretch'` gives the column the full width of its side, within which `textAlign`
 * centres the text.
 */
const styles = StyleSheet.create({
  picture: { width: moderateScale(186), height: moderateScale(229) },
  column: { alignSelf: 'stretch', gap: moderateScale(SPACING.small), paddingHorizontal: moderateScale(SPACING.medium) },
  text: { textAlign: 'center' },
});
