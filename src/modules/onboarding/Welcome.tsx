import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { isCnApp } from '#/core/config/editions';
import { ParentGateTriggers } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { LanguageService } from '#/core/language/LanguageService';
import { ModalService } from '#/core/modals/ModalService';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppSelector } from '#/core/store/appStore';
import { fetchAhead } from '#/platform/packDelivery';
import { GREY, TEXT } from '#/shared/colors';
import { getAssetAddress } from '#/shared/getAssetAddress';
import type { AnySource } from '#/shared/getSource';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, moderateVerticalScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { VideoPlayer } from '#/shared/VideoPlayer';
import { ZImage } from '#/shared/ZImage';
import { AgreementsService } from '#/shell/AgreementsService';
import { ContinueButton } from './ContinueButton';
import type { StartRoutes } from './routes';
import { SpokenTitle } from './SpokenTitle';
import { TextLink } from './TextLink';
import { usePageAnalytics } from './usePageAnalytics';

const FILM = require('./assets/intro@opt.mp4');
const FIRST_FRAME = getAssetAddress(require('./assets/intro@opt.webp'));

// Fetched while the splash is still shown, so that no empty page follows it.
fetchAhead(FIRST_FRAME).catch(() => {
  // The page then begins with the colour of the film's sky (`styles.stage`).
});

/** Documents open in the browser, so a grown-up has to ask for them. */
function openBehindGate(open: () => void): void {
  ModalService.tryToActivateModal('ParentGateModal', {
    type: 'vertical',
    trigger: ParentGateTriggers.TERMS_LINKS_BUTTON,
    onSuccess: open,
  });
}

/** The very first screen. */
export function Welcome({ navigation }: StackScreenProps<StartRoutes, 'Welcome'>) {
  const { t, i18n } = useTranslation();
  const { bottom } = useSafeArea();
  const isCovered = useAppSelector(state => state.global.activeModal !== null);
  const flag = LanguageService.getFlagByLocale(i18n.language, 24);
  usePageAnalytics('stage', 1);

  return (
    <View style={[styles.screen, { paddingBottom: bottom + moderateVerticalScale(SPACING.tiny) }]}>
      <View style={styles.stage}>
        <VideoPlayer
          source={FILM}
          poster={FIRST_FRAME}
          resizeMode="cover"
          repeat
          volume={0.2}
          paused={isCovered}
          style={styles.video}
        />
        <View style={styles.arc} />
      </View>
      <View style={styles.words}>
        <SpokenTitle style={styles.title}>{t('start:Type10.StartScreen.title')}</SpokenTitle>
        <Text style={styles.subtitle}>{t('start:Type10.StartScreen.subtitle')}</Text>
        <View style={styles.age}>
          <Text style={styles.ageText}>{t('start:Type10.StartScreen.age')}</Text>
        </View>
      </View>
      <View style={styles.footer}>
        <ContinueButton
          isLarge
          text={t('start:Type10.StartScreen.buttonText')}
          onPress={() => navigation.navigate('3-Steps')}
        />
        {!isCnApp && (
          <View style={styles.account}>
            <TextLink
              text={t('start:Stage1.signIn')}
              onPress={() =>
                NavigationService.navigate('Login', { screen: 'Login-1', params: { trigger: 'start_screen' } })
              }
            />
            <View style={styles.flag}>
              <SoundTouchable
                accessibilityLabel={LanguageService.getTextByLocale(i18n.language) ?? i18n.language}
                onPress={() => navigation.getParent()?.navigate('Languages')}
              >
                <ZImage source={flag as AnySource} style={styles.flagPicture} />
              </SoundTouchable>
            </View>
          </View>
        )}
        <View style={styles.documents}>
          <TextLink
            style={styles.document}
            text={t('start:Agreements.termsOfUse')}
            onPress={() => openBehindGate(AgreementsService.openServiceTerms)}
          />
          <TextLink
            style={styles.document}
            text={t('start:Agreements.privacyPolicy')}
            onPress={() => openBehindGate(AgreementsService.openPrivacyPolicy)}
          />
        </View>
      </View>
    </View>
  );
}

const ARC = moderateScale(30);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  // The film's sky, until its first frame is there.
  stage: { flex: 1, overflow: 'hidden', backgroundColor: '#A9E3FB' },
  // The film ends a little above the stage's lower edge, behind the arc, so that no line of it is seen below the arc.
  video: { position: 'absolute', inset: 0, bottom: moderateScale(SPACING.xtiny) },
  arc: {
    position: 'absolute',
    bottom: -ARC,
    left: '-10%',
    width: '120%',
    height: ARC * 2,
    borderTopLeftRadius: '50%',
    borderTopRightRadius: '50%',
    backgroundColor: 'white',
  },
  words: { alignItems: 'center', paddingHorizontal: moderateScale(SPACING.medium) },
  title: { ...textObject('black', 'large', 'text'), color: TEXT, marginBottom: moderateScale(SPACING.xtiny) },
  subtitle: { ...textObject('regular', 'regular', 'header'), color: TEXT, textAlign: 'center' },
  age: {
    height: moderateScale(42),
    justifyContent: 'center',
    marginTop: moderateScale(SPACING.small),
    paddingHorizontal: moderateScale(SPACING.regular),
    borderRadius: moderateScale(21),
    backgroundColor: '#DFF3FF',
  },
  ageText: { ...textObject('bold', 'small', 'text'), color: '#1F6A9E' },
  footer: { paddingTop: moderateScale(SPACING.medium), paddingHorizontal: moderateScale(SPACING.medium) },
  // Both rows are high enough for a finger to tell them apart.
  account: { height: 46, marginTop: moderateScale(SPACING.tiny), alignItems: 'center', justifyContent: 'center' },
  flag: { position: 'absolute', right: 0 },
  flagPicture: { width: moderateScale(24), height: moderateScale(24) },
  documents: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 46,
  },
  document: { ...textObject('regular', 'tiny', 'header'), color: GREY },
});
