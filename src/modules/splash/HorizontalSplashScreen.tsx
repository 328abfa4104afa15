import { StyleSheet, View } from 'react-native';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { FamiliesBlock, LoaderBlock, type SplashViewProps } from './SplashBlocks';

export function HorizontalSplashScreen({ updateStatusText }: SplashViewProps) {
  return (
    <View style={styles.screen}>
      <ZImage source={require('./images/logo@opt.png')} style={styles.logo} resizeMode="contain" alt="Zendry" />
      <LoaderBlock updateStatusText={updateStatusText} />
      <FamiliesBlock />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(SPACING.medium),
    backgroundColor: 'white',
  },
  logo: { width: moderateScale(145), height: moderateScale(129) },
});
