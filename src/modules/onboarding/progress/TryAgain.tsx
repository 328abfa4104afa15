import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { useTranslation } from '#/shell/i18n';
import { ContinueButton } from '../ContinueButton';
import { Registration } from '../Registration';

/** An attempt that stays without an answer for so long may be repeated. */
const ATTEMPT_MS = 3000;

/** The course isn't ready although the ring is full. When it becomes ready, this goes away by itself. */
export function TryAgain() {
  const { t } = useTranslation();
  const [isTrying, setTrying] = useState(false);

  useEffect(() => {
    if (!isTrying) return;
    const timer = setTimeout(() => setTrying(false), ATTEMPT_MS);
    return () => clearTimeout(timer);
  }, [isTrying]);

  return (
    <View style={styles.box}>
      <Text role="alert" style={styles.text}>
        {t('start:Ob3Steps.Progress.notReady')}
      </Text>
      <ContinueButton
        text={t('shared:tryAgain')}
        isLoading={isTrying}
        onPress={() => {
          setTrying(true);
          Registration.tryAgain();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    flex: 1,
    justifyContent: 'space-between',
    paddingVertical: moderateScale(SPACING.large),
    paddingHorizontal: moderateScale(SPACING.medium),
  },
  text: { ...textObject('bold', 'regular', 'text'), color: '#39414B', textAlign: 'center' },
});
