import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useTranslation } from '#/core/language/i18n';
import { INK } from './colors';
import { useSafeArea } from './hooks/useSafeArea';
import { RetryCub } from './RetryCub';
import { SoundTouchable } from './SoundTouchable';
import { moderateScale, SPACING } from './scaling';
import { Text } from './Text';
import { textObject } from './typography';

const GAP = moderateScale(SPACING.regular);

interface Props {
  onRetry: () => void;
  /** Shows a close button. Left out if the screen has another one. */
  onClose?: () => void;
}

/** Shown in place of a screen that couldn't be loaded. Its signs are drawn by code, as pictures may not load either. */
export function LoadFailedView({ onRetry, onClose }: Props) {
  const { t } = useTranslation();
  const { left, top } = useSafeArea();
  return (
    <View style={styles.screen}>
      <Text style={[textObject('bold', 'big', 'header'), styles.title]}>{t('shared:error')}</Text>
      <RetryCub onRetry={onRetry} />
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
  title: { color: INK },
  close: { position: 'absolute' },
});
