import { ScrollView, StyleSheet } from 'react-native';
import { AppConfigService } from '#/core/config/AppConfigService';
import type { ModalProps } from '#/core/modals/modals';
import { INK } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { useModalData } from '#/shell/useModalData';
import { AnimatedCardFrame, useCardFrame } from './AnimatedCardFrame';
import { CardButton } from './CardButton';
import { SOFT_INK } from './colors';

/** A message of the server. */
export function MessageModal({ onClose }: ModalProps) {
  const { id, title, description, button } = useModalData<'MessageModal'>();
  const frame = useCardFrame(() => AppConfigService.markMessageAsViewed(id));

  return (
    <AnimatedCardFrame ref={frame} onClose={onClose} height={270}>
      <Text role="heading" style={[textObject('bold', 'big', 'header'), styles.title]}>
        {title}
      </Text>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.description} showsVerticalScrollIndicator={false}>
        <Text style={[textObject('regular', 'small', 'text'), styles.text]}>{description}</Text>
      </ScrollView>
      <CardButton text={button} onPress={() => frame.current?.runCloseAnimation()} />
    </AnimatedCardFrame>
  );
}

const styles = StyleSheet.create({
  title: {
    marginTop: moderateScale(SPACING.medium),
    marginHorizontal: moderateScale(SPACING.large),
    color: INK,
    textAlign: 'center',
  },
  scroll: { flex: 1, alignSelf: 'stretch', marginVertical: moderateScale(SPACING.small) },
  description: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: moderateScale(SPACING.large) },
  text: { color: SOFT_INK, textAlign: 'center' },
});
