import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { ParentZoneTriggers } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { APP_TYPE } from '#/core/navigation/links';
import { PALE_BLUE, TEXT } from '#/shared/colors';
import { QrCode } from '#/shared/QrCode';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Waiting } from '#/shared/Waiting';
import { ZImage } from '#/shared/ZImage';
import { useAppLinks } from '#/shell/useAppLinks';
import { DetailsPage, PageTitle } from '../../DetailsPage';
import type { ParentZoneRoutes } from '../../zoneRoutes';

/** A code that opens this account on another device. */
export function TransferAccessVerticalScreen() {
  const { t } = useTranslation();
  const { params } = useRoute<RouteProp<ParentZoneRoutes, 'TransferAccess'>>();
  const trigger = params?.trigger ?? ParentZoneTriggers.PARENT_ZONE;
  const { deepLink, hasFailed, retry } = useAppLinks(APP_TYPE.KIDS);

  useEffect(() => {
    Analytics.reportEvent('popup_showed', { page_name: 'transfer_progress', trigger }, ['appsFlyer', 'firebase']);
  }, [trigger]);

  return (
    <DetailsPage>
      <PageTitle
        picture={<ZImage source={require('../images/code-36@opt.png')} style={styles.picture} />}
        color={PALE_BLUE}
        title={t('personal:SettingsScreen.transferAccessTitle')}
        subtitle={t('cabinet:TransferAccessModal.subtitle')}
      />
      <View style={styles.code}>
        {deepLink ? (
          <View accessible role="img" accessibilityLabel={t('cabinet:TransferAccessModal.subtitle')}>
            <QrCode value={deepLink} size={SIDE} color={TEXT} />
          </View>
        ) : (
          <Waiting hasFailed={hasFailed} onRetry={retry} />
        )}
      </View>
    </DetailsPage>
  );
}

const SIDE = moderateScale(246);

const styles = StyleSheet.create({
  picture: { width: moderateScale(48), height: moderateScale(48) },
  code: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: SIDE,
    minHeight: SIDE,
    marginTop: moderateScale(SPACING.small),
  },
});
