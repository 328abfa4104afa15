/*
 * Shows a title and a list of answers that come with the modal's data. The message is marked as
 * viewed through the callback given to `useCardFrame`, not by an answer, so closing without a
 * choice makes no difference to that. Each answer has the same handler, which starts the closing
 * animation through `frame`.
 */
import { StyleSheet, View } from 'react-native';
import { AppConfigService } from '#/core/config/AppConfigService';
import type { ModalProps } from '#/core/modals/modals';
import { INK } from '#/shared/colors';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { useModalData } from '#/shell/useModalData';
import { AnimatedCardFrame, useCardFrame } from './AnimatedCardFrame';

/** A question of the server. Any answer closes it. The answer isn't sent anywhere. */
export function WhyDoNotStartModal({ onClose }: ModalProps) {
  // `poll` may be missing. The list is then empty and the card shows only its title. The text of
  // an option also serves as its React key, so the texts within one poll have to differ.
  const { id, title, poll } = useModalData<'WhyDoNotStartModal'>();
  // `id` is the message's own id, and is needed for nothing else here.
  const frame = useCardFrame(() => AppConfigService.markMessageAsViewed(id));
  const picture = {
    width: 180,
    color: '#E3F4FE',
    content: (
      <ZImage source={require('./images/why-do-not-start@opt.png')} style={styles.picture} resizeMode="contain" />
    ),
  };

  return (
    <AnimatedCardFrame ref={frame} onClose={onClose} height={264} picture={picture}>
      <View style={styles.column}>
        <Text role="heading" style={[textObject('bold', 'medium', 'header'), styles.title]}>
          {title}
        </Text>
        {(poll?.options ?? []).map(({ text }) => (
          <SoundTouchable key={text} style={styles.option} onPress={() => frame.current?.runCloseAnimation()}>
            <Text style={[textObject('regular', 'small', 'text'), styles.text]}>{text}</Text>
          </SoundTouchable>
        ))}
      </View>
    </AnimatedCardFrame>
  );
}

/**
 * `option` has no fixed height: its padding surrounds the text, so a long answer that wraps makes
 * its box taller.
 */
const styles = StyleSheet.create({
  picture: { width: moderateScale(156), height: moderateScale(192) },
  column: { alignSelf: 'stretch', gap: moderateScale(SPACING.small), paddingHorizontal: moderateScale(SPACING.medium) },
  title: { color: INK, textAlign: 'center' },
  option: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: moderateScale(SPACING.tiny),
    paddingHorizontal: moderateScale(SPACING.small),
    borderWidth: 2,
    borderColor: '#D9D2F3',
    borderRadius: moderateScale(SPACING.small),
  },
  text: { color: INK, textAlign: 'center' },
});
