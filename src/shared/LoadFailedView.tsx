import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { NetInfoWatcher } from '#/core/http/NetInfoWatcher';
import { useTranslation } from '#/core/language/i18n';
import { INK } from './colors';

import { useSafeArea } from './hooks/useSafeArea';
import { SoundTouchable } from './SoundTouchable';
import { moderateScale, SPACING } from './scaling';
import { Text } from './Text';
import { textObject } from './typography';
import { ZButton } from './ZButton';
import { ZImage } from './ZImage';

const GAP = moderateScale(SPACING.regular);

interface Props {
  onRetry: () => void;
  /** The way out, where nothing else offers one. */
  onClose?: () => void;
}

/**
 * What the screen needs didn't arrive: one big button asks for it again, and so does the network when it is back. Its signs
 * are drawn, as no picture may come.
 */
export function LoadFailedView({ onRetry, onClose }: Props) {
  const { t } = useTranslation();
  const { left, top } = useSafeArea();
  const handleNetwork = useEffectEvent(() => onRetry());
  useEffect(() => NetInfoWatcher.subscribe('back', () => handleNetwork()), []);
  return (
    <View style={styles.screen}>
      <ZImage source={require('./images/mentor-bust@opt.png')} style={styles.mentor} resizeMode="contain" />
      <Text style={[textObject('bold', 'big', 'header'), styles.title]}>{t('shared:error')}</Text>
      <ZButton
        kind="course"
        buttonColor="#FFCF3F"
        borderColor="#E8A91C"
        onPress={onRetry}
        accessibilityLabel={t('shared:tryAgain')}
      >
        <Svg width={moderateScale(44)} height={moderateScale(44)} viewBox="0 0 24 24" fill="none">
          <Path
            d="M19.5 12a7.500 7.500 0 1 1-2.300-5.400M19.500 3.500v4h-4"
            stroke="white"
            strokeWidth={3}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Svg>
      </ZButton>
      {onClose && (
        <SoundTouchable
          accessibilityLabel={t('shared:close')}
          style={[styles.close, { left: left + GAP, top: top + GAP }]}
          onPress={onClose}
        >
          <Svg width={moderateScale(44)} height={moderateScale(44)} viewBox="0 0 24 24" fill="none">
            <Path d="M7 7l10 10M17 7L7 17" stroke={INK} strokeWidth={3} strokeLinecap="round" />
          </Svg>
        </SoundTouchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(SPACING.small),
    backgroundColor: '#E3F4FE',
  },
  mentor: { width: moderateScale(96), height: moderateScale(96) },
  title: { color: INK },
  close: { position: 'absolute' },
});
