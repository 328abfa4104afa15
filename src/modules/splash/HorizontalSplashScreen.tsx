import { StyleSheet, View } from 'react-native';
import { moderateScale, SPACING } from '#/shared/scaling';
import { FamiliesBlock, LoaderBlock, Logo, type SplashViewProps } from './SplashBlocks';

export function HorizontalSplashScreen({ updateStatusText }: SplashViewProps) {
  return (
    <View style={styles.screen}>
      <Logo style={styles.logo} />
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
