import { type ImageRequireSource, type ImageStyle, StyleSheet, View } from 'react-native';
import { getSplashLogo, hideSplashPicture } from '#/platform/splashPicture';
import { INK } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { FONTS, textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { RichText } from '#/shell/RichText';
import { Loader } from './Loader';
import { SplashText, useTextsReady } from './SplashText';

export interface SplashViewProps {
  updateStatusText: string;
}

/** The logo. The system's start picture shows the same one, and is hidden as soon as this one is drawn. */
export function Logo({ style }: { style: ImageStyle }) {
  return (
    <ZImage
      source={getSplashLogo(require('./images/logo@opt.png'))}
      resizeMode="contain"
      alt="Zendry"
      style={style}
      onLoadEnd={hideSplashPicture}
    />
  );
}

export function LoaderBlock({ updateStatusText }: SplashViewProps) {
  return (
    <View style={styles.loader}>
      <Loader />
      <SplashText style={[textObject('regular', 'tiny', 'header'), styles.status]}>{updateStatusText}</SplashText>
    </View>
  );
}

/** How many families already play, between two branches of laurel. */
export function FamiliesBlock() {
  return (
    <View style={styles.families}>
      <Branch source={require('./images/wing-left@opt.png')} />
      <SplashText style={[textObject('regular', 'small', 'text'), styles.slogan]}>
        <RichText i18nKey="start:splash.title" components={{ bold: <Text style={{ fontFamily: FONTS().bold }} /> }} />
      </SplashText>
      <Branch source={require('./images/wing-right@opt.png')} />
    </View>
  );
}

/** Appears together with the words, so that the things that the start waits for are loaded first. */
function Branch({ source }: { source: ImageRequireSource }) {
  const isReady = useTextsReady();
  return (
    <View style={styles.wing}>{isReady && <ZImage source={source} style={styles.wing} resizeMode="contain" />}</View>
  );
}

const styles = StyleSheet.create({
  loader: { alignItems: 'center', gap: moderateScale(SPACING.small) },
  status: { color: '#726A92' },
  families: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(SPACING.small) },
  wing: { width: moderateScale(24), height: moderateScale(54) },
  slogan: { color: INK, textAlign: 'center' },
});
