import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { NetInfoWatcher } from '#/core/http/NetInfoWatcher';
import { useTranslation } from '#/core/language/i18n';
import { fetchForOutage } from './fetchPictures';
import { moderateScale, SPACING } from './scaling';
import { ZButton } from './ZButton';
import { ZImage } from './ZImage';

const CUB = require('./images/mentor-bust@opt.png');
// Loaded ahead, as the cub shows when there is no network.
fetchForOutage(CUB);

/**
 * Shown when something couldn't be loaded. As the child may not read yet, the cub holds a big button that loads it
 * again. This also happens by itself when the network is back.
 */
export function RetryCub({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  const handleNetwork = useEffectEvent(onRetry);
  useEffect(() => NetInfoWatcher.subscribe('back', () => handleNetwork()), []);
  return (
    <View style={styles.row}>
      <ZImage source={CUB} style={styles.cub} resizeMode="contain" />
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
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(SPACING.small), maxWidth: '100%' },
  cub: { flexShrink: 1, width: moderateScale(96), height: moderateScale(96) },
});
