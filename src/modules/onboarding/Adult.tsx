/*
 * Shows a page with a back arrow, a title, a picture and one button that leads to another app. The
 * link is prepared as a promise when the page is first rendered, and a press waits for that same
 * promise. The address then goes through the parent gate, and it is opened from the gate's success
 * callback. A token request that fails still leaves a usable link, just without a user in it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UserService } from '#/core/account/UserService';
import { ParentGateTriggers } from '#/core/enums';
import { getApiUrl } from '#/core/http/ApiService';
import { useTranslation } from '#/core/language/i18n';
import { ModalService } from '#/core/modals/ModalService';
import { APP_DISTRIBUTION_REGION, APP_TYPE, DEEPLINK_HOST } from '#/core/navigation/links';
import { openAddress } from '#/platform/openAddress';
import { DEEP_GREEN, GREEN, TEXT } from '#/shared/colors';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZButton } from '#/shared/ZButton';
import { ZImage } from '#/shared/ZImage';
import { SpokenTitle } from './SpokenTitle';

/**
 * The region is fixed to WORLD here, whatever region this build is for.
 */
const ADULTS_HOST = DEEPLINK_HOST[APP_DISTRIBUTION_REGION.WORLD][APP_TYPE.ADULTS];

/** Leads into the grown-ups' app; signed in there, too, when this device has a user. */
function getAdultsLink(token: string | undefined): string {
  // An empty token counts as none, too: the link then leads to the plain API address.
  const target = token ? `${getApiUrl()}/2.0/cabinet?a-token=${token}` : getApiUrl();
  // The target has a `?` and a `=` of its own when it carries a token. Unencoded, they would mix
  // with the query of the outer link.
  return `${ADULTS_HOST}/?link=${encodeURIComponent(target)}`;
}

async function loadAdultsLink(): Promise<string> {
  // A rejected request becomes `undefined` here instead of failing the link, so the button also
  // works on a device without a user.
  const token = await UserService.getUserToken().then(
    answer => answer.token,
    () => undefined,
  );
  return getAdultsLink(token);
}

/** Tells that puzzles for grown-ups are in another app, and leads there. */
export function Adult() {
  const { t } = useTranslation();
  const goBack = useGoBack();
  const { top, bottom } = useSafeArea();
  // The function itself is handed to `useState`, not its result, so the token is asked for once
  // per mount and not with each render. The state holds the promise and is never set again.
  const [link] = useState(loadAdultsLink);

  const openApp = async () => {
    // A press that comes before the token has arrived waits here, and the gate appears after that.
    const address = await link;
    ModalService.tryToActivateModal('ParentGateModal', {
      type: 'vertical',
      trigger: ParentGateTriggers.ADULT_SCREEN_BUTTON,
      onSuccess: () => {
        openAddress(address).catch(() => {
          // Without a browser there is no way to the other app.
        });
      },
    });
  };

  // The arrow adds the top inset itself, as the screen's padding doesn't move an absolutely placed
  // child. Being out of the flow, it also leaves the middle part centred.
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom + moderateScale(SPACING.large) }]}>
      <View style={[styles.back, { top: top + moderateScale(SPACING.tiny) }]}>
        <SoundTouchable accessibilityLabel={t('shared:back')} onPress={goBack}>
          <ZImage source={require('./images/back-36@opt.png')} style={styles.backPicture} />
        </SoundTouchable>
      </View>
      <View style={styles.middle}>
        <SpokenTitle style={styles.title}>{t('start:Adult.title')}</SpokenTitle>
        <Text style={styles.subtitle}>{t('start:Adult.subtitle')}</Text>
        <ZImage source={require('./images/change-app@opt.png')} style={styles.picture} />
      </View>
      <ZButton kind="xhuge" height={moderateScale(66)} buttonColor={GREEN} borderColor={DEEP_GREEN} onPress={openApp}>
        <Text style={styles.buttonText}>{t('start:Adult.buttonText')}</Text>
      </ZButton>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: moderateScale(SPACING.medium), backgroundColor: 'white' },
  back: { position: 'absolute', left: moderateScale(SPACING.tiny), zIndex: 1 },
  backPicture: { width: moderateScale(36), height: moderateScale(36) },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: moderateScale(SPACING.small) },
  title: { ...textObject('bold', 'big', 'header'), color: TEXT, textAlign: 'center' },
  subtitle: { ...textObject('regular', 'regular', 'text'), color: TEXT, textAlign: 'center' },
  picture: { width: moderateScale(252), height: moderateScale(252) },
  buttonText: { ...textObject('bold', 'medium', 'header'), color: 'white', textAlign: 'center' },
});
