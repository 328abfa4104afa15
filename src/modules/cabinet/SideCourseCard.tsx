/*
 * Lays out a card with a fixed picture side and a centred column, and leaves the behaviour to its
 * caller. `ref` and `onClose` pass unchanged to `AnimatedCardFrame`, so a caller that holds the
 * ref can start the closing animation from its own buttons, which come in as `children`.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { INK } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { AnimatedCardFrame } from './AnimatedCardFrame';
import { SOFT_INK } from './colors';

interface Props extends Pick<ComponentProps<typeof AnimatedCardFrame>, 'ref' | 'onClose'> {
  picture: ComponentProps<typeof ZImage>['source'];
  title: string;
  /**
   * This is placed inside a `Text`, so it may be a plain string or rich text with styled parts.
   */
  text: ReactNode;
  children: ReactNode;
}

/** The card of notices about a finished side course: a picture, and beside it title, text and buttons. */
export function SideCourseCard({ ref, onClose, picture, title, text, children }: Props) {
  // The frame takes its picture side as an object: a background colour and the content drawn on
  // it.
  const side = { color: '#DEF0FF', content: <ZImage source={picture} style={styles.picture} /> };
  return (
    <AnimatedCardFrame ref={ref} onClose={onClose} height={270} picture={side}>
      <View style={styles.column}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.text}>{text}</Text>
        {children}
      </View>
    </AnimatedCardFrame>
  );
}

const styles = StyleSheet.create({
  picture: { width: moderateScale(186), height: moderateScale(228) },
  column: { alignSelf: 'stretch', gap: moderateScale(SPACING.small), paddingHorizontal: moderateScale(SPACING.medium) },
  title: { ...textObject('bold', 'medium'), color: INK, textAlign: 'center' },
  text: { ...textObject('regular', 'small', 'text'), color: SOFT_INK, textAlign: 'center' },
});
