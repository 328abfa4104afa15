import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import { INK } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { textObject } from '#/shared/typography';
import { FamiliesBlock, LoaderBlock, Logo, type SplashViewProps } from './SplashBlocks';
import { SplashText } from './SplashText';

export function VerticalSplashScreen({ updateStatusText }: SplashViewProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.screen}>
      <View style={styles.top}>
        <Logo style={styles.logo} />
        <SplashText style={[textObject('bold', 'regular', 'header'), styles.subtitle]}>
          {t('start:splash.subtitle')}
        </SplashText>
      </View>
      <LoaderBlock updateStatusText={updateStatusText} />
      <FamiliesBlock />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly', backgroundColor: 'white' },
  top: { alignItems: 'center', gap: moderateScale(SPACING.small) },
  logo: { width: moderateScale(288), height: moderateScale(246) },
  subtitle: { color: INK, textAlign: 'center' },
});
