import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/core/language/i18n';

import { useSafeArea } from './hooks/useSafeArea';
import { SoundOpacityTouchable } from './SoundOpacityTouchable';
import { moderateScale, SPACING } from './scaling';
import { Text } from './Text';
import { textObject } from './typography';
import { ZImage, type ZImageProps } from './ZImage';

interface Props {
  title: string;
  /** The picture on the button that leads back. */
  icon: ZImageProps['source'];
  onBack: () => void;
}

/** The bar at the top of the categories and the worksheets: a title, and the button that leads back. */
export function TitleBar({ title, icon, onBack }: Props) {
  const { t } = useTranslation();
  const { left, right } = useSafeArea();
  const edge = moderateScale(SPACING.small);
  return (
    <View style={[styles.bar, { paddingLeft: edge + left, paddingRight: edge + right }]}>
      <Text role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <SoundOpacityTouchable accessibilityLabel={t('shared:close')} style={styles.back} onPress={onBack}>
        <ZImage source={icon} style={styles.icon} />
      </SoundOpacityTouchable>
    </View>
  );
}

const HEIGHT = moderateScale(42);

const styles = StyleSheet.create({
  bar: {
    // Above the list, so that a touch at the bar's edge presses the bar.
    zIndex: 1,
    height: HEIGHT,
    justifyContent: 'center',
    borderBottomLeftRadius: moderateScale(24),
    borderBottomRightRadius: moderateScale(24),
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
  },
  title: {
    ...textObject('bold', 'regular'),
    position: 'absolute',
    left: moderateScale(60),
    right: moderateScale(60),
    color: 'white',
    textAlign: 'center',
  },
  // As high as the bar, as small children aim roughly.
  back: { width: moderateScale(48), height: HEIGHT, justifyContent: 'center' },
  icon: { width: moderateScale(24), height: moderateScale(24) },
});
