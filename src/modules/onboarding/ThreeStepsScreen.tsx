/*
 * Shows three steps as pictures joined by a vertical line, with a cub and a button below that
 * leads to 'Settings'. The contents are fixed in `STEPS`; the line is drawn once behind the whole
 * list and gets its length from the list's height. Its place depends on the sizes of the pictures,
 * so these numbers belong together.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import { TEXT } from '#/shared/colors';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { BackArrow } from './BackArrow';
import { ContinueButton } from './ContinueButton';
import { PeekingCub } from './PeekingCub';
import type { StartRoutes } from './routes';
import { SpokenTitle } from './SpokenTitle';
import { usePageAnalytics } from './usePageAnalytics';

/**
 * `text` is a translation key and also the React key of its row, so it must differ from step to
 * step.
 */
const STEPS = [
  { image: require('./images/phone-57@opt.png'), text: 'start:Ob3Steps.3Steps.step1' },
  { image: require('./images/check-57@opt.png'), text: 'start:Ob3Steps.3Steps.step2' },
  { image: require('./images/calendar-57@opt.png'), text: 'start:Ob3Steps.3Steps.step3' },
] as const;

/** Tells how little there is to do before the child can start. */
export function ThreeStepsScreen({ navigation }: StackScreenProps<StartRoutes, '3-Steps'>) {
  const { t } = useTranslation();
  const goBack = useGoBack();
  const { top, bottom } = useSafeArea();
  usePageAnalytics('overview', 10);

  // The 72 units at the top leave room for the arrow, which is outside the flow: it starts at 19
  // and is 42 high, so it ends at 61. The line comes before the steps, so the pictures are drawn
  // over it. The cub reaches a little below its place, behind the button that is drawn after it.
  return (
    <View
      style={[
        styles.screen,
        { paddingTop: top + moderateScale(72), paddingBottom: bottom + moderateScale(SPACING.large) },
      ]}
    >
      {navigation.canGoBack() && <BackArrow onPress={goBack} />}
      <SpokenTitle style={styles.title}>{t('start:Ob3Steps.3Steps.title')}</SpokenTitle>
      <View style={styles.middle}>
        <View style={styles.steps}>
          <View style={styles.line}>
            <View style={styles.lineBody} />
            <ZImage source={require('./images/step-line-gradient@opt.png')} style={styles.lineEnd} />
          </View>
          {STEPS.map(({ image, text }) => (
            <View key={text} style={styles.step}>
              <ZImage source={image} style={styles.picture} />
              <Text style={styles.text}>{t(text)}</Text>
            </View>
          ))}
        </View>
      </View>
      <PeekingCub image={require('./images/cub-waves@opt.png')} hidden={moderateScale(SPACING.small)} />
      <ContinueButton text={t('start:Ob3Steps.3Steps.buttonText')} onPress={() => navigation.navigate('Settings')} />
    </View>
  );
}

/**
 * The sizes that the line is calculated from; change them here and the offsets below follow.
 */
const PICTURE = moderateScale(57);
const LINE = moderateScale(28);
const LINE_END = moderateScale(60);

/**
 * In layout units, the line starts at 57 / 2 = 28.5, the middle of the first picture, and (57 -
 * 28) / 2 = 14.5 from the left centres it on the pictures. Its bottom is 28.5 - 60 = -31.5, so it
 * hangs out below the list, and its 60 high end piece starts at the middle of the last picture.
 * The bottom padding of `middle` is the same 31.5 and keeps that space free.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: moderateScale(SPACING.medium), backgroundColor: 'white' },
  title: { ...textObject('bold', 'big', 'header'), color: TEXT, textAlign: 'center' },
  middle: { flexGrow: 1, justifyContent: 'center', paddingBottom: LINE_END - PICTURE / 2 },
  steps: { gap: moderateScale(39) },
  line: {
    position: 'absolute',
    top: PICTURE / 2,
    bottom: PICTURE / 2 - LINE_END,
    left: (PICTURE - LINE) / 2,
    width: LINE,
  },
  lineBody: { flex: 1, borderTopLeftRadius: LINE / 2, borderTopRightRadius: LINE / 2, backgroundColor: '#9C56F3' },
  lineEnd: { width: LINE, height: LINE_END },
  step: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(SPACING.regular) },
  picture: { width: PICTURE, height: PICTURE },
  text: { ...textObject('bold', 'regular', 'text'), flex: 1, color: TEXT },
});
