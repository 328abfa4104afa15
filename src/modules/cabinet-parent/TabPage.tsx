import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { BLUE } from './colors';
import { ParentZoneTabBar } from './ParentZoneTabBar';
import { ScrollViewWrapper } from './ScrollViewWrapper';

interface Props {
  /** Shown on the blue background. */
  head: ReactNode;
  /** Shown on the white sheet below. */
  children: ReactNode;
}

/** The page of a tab: the head on blue, the rest on a white sheet. */
export function TabPage({ head, children }: Props) {
  return (
    <View style={styles.screen}>
      <ScrollViewWrapper
        style={styles.ground}
        topIndent={moderateScale(SPACING.tiny)}
        scrollPaddings={{ paddingBottom: 0 }}
      >
        {head}
        <View style={styles.sheet}>
          <View style={styles.column}>{children}</View>
        </View>
      </ScrollViewWrapper>
      <ParentZoneTabBar />
    </View>
  );
}

interface HeadProps {
  title: string;
  subtitle: string;
  /** The present choice. It's the text of the button that opens the others. */
  choice: string;
  onChoose: () => void;
}

/** The title of a tab whose content depends on a choice. */
export function TabHead({ title, subtitle, choice, onChoose }: HeadProps) {
  return (
    <View style={styles.head}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <SoundOpacityTouchable style={styles.choice} onPress={onChoose}>
        <Text style={styles.choiceText}>{choice}</Text>
        <ZImage source={require('./images/down-24@opt.png')} style={styles.down} />
      </SoundOpacityTouchable>
      <Text style={styles.subtitle}>{subtitle}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  ground: { backgroundColor: BLUE },
  sheet: {
    flexGrow: 1,
    padding: moderateScale(SPACING.regular),
    paddingBottom: moderateScale(SPACING.large),
    borderTopLeftRadius: moderateScale(SPACING.medium),
    borderTopRightRadius: moderateScale(SPACING.medium),
    backgroundColor: 'white',
  },
  // Wide lines are hard to read, so that the column doesn't fill a tablet.
  column: { alignSelf: 'center', gap: moderateScale(SPACING.regular), width: '100%', maxWidth: moderateScale(420) },
  head: {
    alignItems: 'center',
    gap: moderateScale(SPACING.tiny),
    paddingHorizontal: moderateScale(SPACING.regular),
    paddingTop: moderateScale(SPACING.small),
    paddingBottom: moderateScale(SPACING.regular),
  },
  title: { ...textObject('bold', 'big'), color: 'white', textAlign: 'center' },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(SPACING.tiny),
    minHeight: moderateScale(44),
    paddingHorizontal: moderateScale(SPACING.regular),
    borderRadius: moderateScale(22),
    backgroundColor: 'white',
  },
  choiceText: { ...textObject('bold', 'regular'), flexShrink: 1, color: BLUE },
  down: { width: moderateScale(24), height: moderateScale(24) },
  subtitle: {
    ...textObject('regular', 'small', 'text'),
    maxWidth: moderateScale(300),
    color: 'white',
    textAlign: 'center',
  },
});
