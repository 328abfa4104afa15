import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { Spinner } from '#/shared/Spinner';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { useTranslation } from '#/shell/i18n';
import { BLUE, INK } from './colors';

interface Props {
  hasFailed?: boolean;
  onRetry: () => void;
  /** On the zone's blue. */
  isOnBlue?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Without a network an answer may take hours. */
const PATIENCE = 12_000;

/** In place of what still loads. When it doesn't come, it says so and offers another try. */
export function Waiting({ hasFailed = false, onRetry, isOnBlue = false, style }: Props) {
  const { t } = useTranslation();
  const [attempt, setAttempt] = useState(1);
  const [lostAttempt, setLostAttempt] = useState(0);
  useEffect(() => {
    const timer = setTimeout(() => setLostAttempt(attempt), PATIENCE);
    return () => clearTimeout(timer);
  }, [attempt]);

  const color = isOnBlue ? 'white' : INK;
  if (!hasFailed && lostAttempt !== attempt) {
    return (
      <View style={[styles.box, style]}>
        <Spinner size={moderateScale(25)} color={isOnBlue ? 'white' : BLUE} />
      </View>
    );
  }
  return (
    <View role="alert" style={[styles.box, style]}>
      <Text style={[styles.text, { color }]}>{t('personal:certificates.Certificate.somethingWentWrong')}</Text>
      <SoundOpacityTouchable
        style={[styles.button, { borderColor: color }]}
        onPress={() => {
          setAttempt(attempt + 1);
          onRetry();
        }}
      >
        <Text style={[styles.label, { color }]}>{t('shared:tryAgain')}</Text>
      </SoundOpacityTouchable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(SPACING.small),
    padding: moderateScale(SPACING.regular),
  },
  text: { ...textObject('regular', 'small', 'text'), textAlign: 'center' },
  button: {
    justifyContent: 'center',
    minHeight: moderateScale(44),
    paddingHorizontal: moderateScale(SPACING.medium),
    borderWidth: 2,
    borderRadius: moderateScale(22),
  },
  label: { ...textObject('bold', 'small'), textAlign: 'center' },
});
