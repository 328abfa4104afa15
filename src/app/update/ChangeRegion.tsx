import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { OtherTriggers, ZBasicButtonSizes, ZBasicButtonTypes } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { ModalService } from '#/core/modals/ModalService';
import { NavigationService } from '#/core/navigation/NavigationService';
import { appStore, useAppSelector } from '#/core/store/appStore';
import { loadAToken } from '#/core/store/authThunks';
import { lockOrientation } from '#/platform/orientation';
import { INK } from '#/shared/colors';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { QrCode } from '#/shared/QrCode';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { Spinner } from '#/shared/Spinner';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZBasicButton } from '#/shared/ZBasicButton';
import { ZImage } from '#/shared/ZImage';
import { openUpdate } from '#/shell/openUpdate';
import { shareLink } from '#/shell/shareLink';

/** In the server's `updateLink` this stands for the account's token. */
const TOKEN_PLACE = '[[a-token]]';

/** Leads a family to the app of its region, which signs the same account in. */
export function ChangeRegion({ forceUpdate = false }: { forceUpdate?: boolean }) {
  const { t } = useTranslation();
  const { top, left, right } = useSafeArea();
  const { link, qrLink } = useUpdateLink();

  useEffect(() => {
    lockOrientation('landscape');
    if (forceUpdate) Analytics.reportEvent('force_update_screen_showed');
    else Analytics.reportEvent('popup_showed', { page_name: 'new_app', trigger: 'dashboard' });
  }, [forceUpdate]);

  const askParent = (button: 'download' | 'share', onSuccess: () => void) => {
    Analytics.reportEvent('popup_pressed', { button });
    ModalService.tryToActivateModal('ParentGateModal', { type: 'horizontal', trigger: OtherTriggers.POPUP, onSuccess });
  };

  return (
    <View style={styles.screen}>
      <View style={[styles.offer, { paddingLeft: left + moderateScale(SPACING.xhuge) }]}>
        <ZImage
          source={require('#/shared/images/logo@opt.png')}
          style={styles.logo}
          resizeMode="contain"
          alt="Zendry"
        />
        <Text style={[textObject('bold', 'medium', 'header'), styles.text]}>{t('cabinet:ChangeRegion.title')}</Text>
        <Text style={[textObject('regular', 'small', 'text'), styles.text]}>{t('cabinet:ChangeRegion.subtitle')}</Text>
        <ZBasicButton
          type={ZBasicButtonTypes.PRIMARY}
          size={ZBasicButtonSizes.MEDIUM}
          text={t('cabinet:ChangeRegion.download')}
          buttonStyles={styles.button}
          onButtonPress={() => askParent('download', () => openUpdate(link))}
        />
        <ZBasicButton
          type={ZBasicButtonTypes.SECONDARY}
          size={ZBasicButtonSizes.MEDIUM}
          text={t('cabinet:ChangeRegion.share')}
          buttonStyles={styles.button}
          onButtonPress={() => askParent('share', () => shareLink(link))}
        />
      </View>
      <View style={[styles.panel, { width: moderateScale(224) + right, paddingRight: right }]}>
        {qrLink ? (
          <View style={styles.tile} accessible accessibilityLabel={t('cabinet:ChangeRegion.qrHint')}>
            <QrCode value={qrLink} size={moderateScale(146)} color={INK} />
          </View>
        ) : (
          <Spinner size="large" color="#9A7CF0" />
        )}
        <Text style={[textObject('regular', 'small', 'text'), styles.text, styles.hint]}>
          {t('cabinet:ChangeRegion.qrHint')}
        </Text>
      </View>
      {forceUpdate ? null : (
        <View
          style={[styles.close, { top: top + moderateScale(SPACING.small), left: left + moderateScale(SPACING.small) }]}
        >
          <SoundTouchable onPress={() => NavigationService.goToTop()} accessibilityLabel={t('shared:close')}>
            <ZImage source={require('#/shared/images/close-red-54@opt.png')} style={styles.cross} />
          </SoundTouchable>
        </View>
      )}
    </View>
  );
}

/** `link`, for the buttons, is there at once. `qrLink`, for the QR code, stays empty while the token loads. */
function useUpdateLink(): { link: string; qrLink: string } {
  const versions = useAppSelector(state => state.global.appConfig?.versions);
  const [qrLink, setQrLink] = useState('');

  useEffect(() => {
    let isShown = true;
    const fillIn = async () => {
      // Without a token `getUpdateLink` takes the fallback address.
      if (!appStore.getState().auth.aToken) await appStore.dispatch(loadAToken()).catch(() => {});
      if (isShown) setQrLink(getUpdateLink(versions, appStore.getState().auth.aToken));
    };
    fillIn();
    return () => {
      isShown = false;
    };
  }, [versions]);

  return { link: qrLink || getUpdateLink(versions, ''), qrLink };
}

function getUpdateLink(
  versions: { updateLink?: string; updateFallbackLink?: string } | undefined,
  aToken: string | null,
): string {
  const { updateLink = '', updateFallbackLink = '' } = versions ?? {};
  if (!updateLink.includes(TOKEN_PLACE)) return updateLink;
  return aToken ? updateLink.replace(TOKEN_PLACE, aToken) : updateFallbackLink;
}

const styles = StyleSheet.create({
  screen: { flex: 1, flexDirection: 'row', backgroundColor: 'white' },
  offer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(SPACING.small),
    paddingRight: moderateScale(SPACING.xhuge),
  },
  logo: { width: moderateScale(76), height: moderateScale(76) },
  text: { color: INK, textAlign: 'center' },
  button: { maxWidth: moderateScale(340) },
  panel: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(SPACING.medium),
    backgroundColor: '#E9E4FB',
  },
  tile: { padding: moderateScale(SPACING.small), borderRadius: moderateScale(18), backgroundColor: 'white' },
  hint: { marginHorizontal: moderateScale(SPACING.medium) },
  close: { position: 'absolute' },
  cross: { width: moderateScale(SPACING.xhuge), height: moderateScale(SPACING.xhuge) },
});
