import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import { TEXT } from '#/shared/colors';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { ContinueButton } from '../ContinueButton';
import { PAGE_BOTTOM, PAGE_SIDE } from '../pageSizes';
import { Registration } from '../Registration';

/** The button can be pressed again after this time. */
const ATTEMPT_MS = 3000;

/** The course isn't ready although the ring is full. When it becomes ready, this goes away by itself. */
export function TryAgain() {
  const { t } = useTranslation();
  const { top, bottom } = useSafeArea();
  const [isTrying, setTrying] = useState(false);

  useEffect(() => {
    if (!isTrying) return;
    const timer = setTimeout(() => setTrying(false), ATTEMPT_MS);
    return () => clearTimeout(timer);
  }, [isTrying]);

  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: PAGE_BOTTOM + bottom }]}>
      <View style={styles.message}>
        <ZImage source={require('../images/cub-thinks@opt.png')} style={styles.cub} />
        <Text role="alert" style={styles.text}>
          {t('start:Ob3Steps.Progress.notReady')}
        </Text>
      </View>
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
  screen: { flex: 1, paddingHorizontal: PAGE_SIDE, backgroundColor: 'white' },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: moderateScale(SPACING.medium) },
  cub: { width: moderateScale(176), height: moderateScale(220) },
  text: { ...textObject('bold', 'regular', 'text'), color: TEXT, textAlign: 'center' },
});
