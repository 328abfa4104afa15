import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useTranslation } from '#/core/language/i18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';

interface Props {
  headerHeight: number;
  setHeaderHeight: (height: number) => void;
  /** 0 while the header is in its place, 1 while it's hidden above the screen. Without this the header always stays. */
  headerAnimation?: SharedValue<number>;
  onFocus?: () => void;
}

/** The header of every tab, with the button that leads back to the child's part of the app. */
export function ParentZoneHeader({ headerHeight, setHeaderHeight, headerAnimation, onFocus }: Props) {
  const { t } = useTranslation();
  const { top } = useSafeArea();
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(headerAnimation?.get() ?? 0, [0, 1], [0, -headerHeight]) }],
  }));

  return (
    <Animated.View
      style={[styles.header, { paddingTop: top }, slide]}
      onLayout={event => setHeaderHeight(event.nativeEvent.layout.height)}
    >
      <SoundTouchable
        accessibilityLabel={t('personal:goToKidsZone')}
        onFocus={onFocus}
        onPress={() => NavigationService.goToTop()}
      >
        <View style={styles.row}>
          <ZImage source={require('./images/back-blue-icon@opt.png')} style={styles.icon} />
          <Text style={styles.text}>{t('personal:goToKidsZone')}</Text>
        </View>
      </SoundTouchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, backgroundColor: 'white' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(SPACING.tiny),
    height: moderateScale(48),
    paddingHorizontal: moderateScale(SPACING.small),
  },
  icon: { width: moderateScale(24), height: moderateScale(24) },
  text: { ...textObject('bold', 'small'), color: '#3F63D2' },
});
