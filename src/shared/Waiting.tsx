import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { queryClient } from '#/core/http/queryClient';
import { useTranslation } from '#/core/language/i18n';
import { TEXT } from './colors';
import { SoundOpacityTouchable } from './SoundOpacityTouchable';
import { Spinner } from './Spinner';
import { moderateScale, SPACING } from './scaling';
import { Text } from './Text';
import { textObject } from './typography';

interface Props {
  hasFailed?: boolean;
  onRetry: () => void;
  /** On a dark ground. */
  isOnDark?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Without a network an answer may take hours. */
const PATIENCE = 12_000;

/** Asked again while its answer is still awaited, a query would go on waiting for that one, which may be lost. */
const askAnew = () => queryClient.resetQueries({ type: 'active', predicate: ({ state }) => state.data === undefined });

/** In place of what still loads. When it doesn't come, it says so and offers another try. */
export function Waiting({ hasFailed = false, onRetry, isOnDark = false, style }: Props) {
  const { t } = useTranslation();
  const [attempt, setAttempt] = useState(1);
  const [lostAttempt, setLostAttempt] = useState(0);
  useEffect(() => {
    const timer = setTimeout(() => setLostAttempt(attempt), PATIENCE);
    return () => clearTimeout(timer);
  }, [attempt]);

  const color = isOnDark ? 'white' : TEXT;
  if (!hasFailed && lostAttempt !== attempt) {
    return (
      <View style={[styles.box, style]}>
        <Spinner size={moderateScale(25)} color={isOnDark ? 'white' : '#4C66DC'} />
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
          askAnew();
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
