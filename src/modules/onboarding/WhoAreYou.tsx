import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import { PALE_EDGE, TEXT } from '#/shared/colors';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { SpokenTitle } from './SpokenTitle';

/** Asks who is there; every answer leads back. */
export function WhoAreYou() {
  const { t } = useTranslation();
  const { right } = useSafeArea();
  const { width, height } = useWindowDimensions();
  const goBack = useGoBack();

  return (
    <View style={styles.screen}>
      <ZImage
        source={require('./images/who-are-you-footer@opt.png')}
        resizeMode="cover"
        style={[styles.footer, { height: (Math.max(width, height) * 66) / 640 }]}
      />
      <SpokenTitle style={styles.title}>{t('start:Who.title')}</SpokenTitle>
      <View style={styles.answers}>
        <SoundTouchable style={styles.option} accessibilityLabel={t('start:Who.kid')} onPress={goBack}>
          <ZImage source={require('./images/who-kids@opt.png')} style={styles.kids} />
          <Text style={styles.text}>{t('start:Who.kid')}</Text>
        </SoundTouchable>
        <View style={styles.column}>
          <SoundTouchable style={styles.option} onPress={goBack}>
            <Text style={styles.text}>{t('start:Who.adult')}</Text>
          </SoundTouchable>
          <SoundTouchable style={styles.option} onPress={goBack}>
            <Text style={styles.text}>{t('start:Who.both')}</Text>
          </SoundTouchable>
        </View>
      </View>
      <View style={[styles.close, { right: right + moderateScale(SPACING.small) }]}>
        <SoundTouchable accessibilityLabel={t('shared:close')} onPress={goBack}>
          <ZImage source={require('./images/cross-30@opt.png')} style={styles.cross} />
        </SoundTouchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
  footer: { position: 'absolute', bottom: 0, left: 0, width: '100%' },
  title: {
    ...textObject('bold', 'medium', 'header'),
    width: moderateScale(438),
    color: TEXT,
    textAlign: 'center',
  },
  answers: {
    flexDirection: 'row',
    width: moderateScale(438),
    height: moderateScale(174),
    gap: moderateScale(SPACING.small),
    marginTop: moderateScale(SPACING.regular),
  },
  column: { flex: 1, gap: moderateScale(SPACING.small) },
  option: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(SPACING.small),
    borderWidth: moderateScale(2),
    borderRadius: moderateScale(12),
    borderColor: PALE_EDGE,
    backgroundColor: 'white',
  },
  kids: { width: moderateScale(144), height: moderateScale(102) },
  text: { ...textObject('bold', 'regular', 'header'), color: TEXT, textAlign: 'center' },
  close: { position: 'absolute', top: moderateScale(SPACING.small) },
  cross: { width: moderateScale(30), height: moderateScale(30) },
});
