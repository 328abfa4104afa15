import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SettingsService } from '#/core/account/SettingsService';
import { ParentZoneTriggers } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { appStore } from '#/core/store/appStore';
import { setMultiSettings } from '#/core/store/parentZoneActions';
import { captureException } from '#/platform/crashReports';
import { deviceInfo } from '#/platform/deviceInfo';
import { GREY, PALE_BLUE, TEXT } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ParentZoneTabBar } from '../ParentZoneTabBar';
import { ScrollViewWrapper } from '../ScrollViewWrapper';
import { useReportPage } from '../useReportPage';
import { AccessSettingsBlock, AccountManagementBlock, AuthSettingsBlock } from './AccountBlocks';
import { AppConfigurationBlock } from './AppConfigurationBlock';
import { Share } from './invitation/Share';

/** Everything that parents set: account, invitations, access, the app itself. */
export function SettingsScreen() {
  const { t } = useTranslation();
  useReportPage(ParentZoneTriggers.SETTINGS, ParentZoneTriggers.TAB);
  useEffect(() => {
    // If this fails, only the way to reset the progress is missing.
    loadMultiSettings().catch(captureException);
  }, []);

  return (
    <View style={styles.screen}>
      <ScrollViewWrapper topIndent={moderateScale(SPACING.big)}>
        <View style={styles.column}>
          <Text role="heading" style={styles.title}>
            {t('personal:SettingsScreen.title')}
          </Text>
          <AuthSettingsBlock />
          <Share />
          <AccessSettingsBlock />
          <AppConfigurationBlock />
          <AccountManagementBlock />
          <View style={styles.version}>
            <Text style={styles.versionText}>
              {t('personal:SettingsScreen.appVersion', { version: deviceInfo.appVersion })}
            </Text>
          </View>
        </View>
      </ScrollViewWrapper>
      <ParentZoneTabBar />
    </View>
  );
}

async function loadMultiSettings(): Promise<void> {
  const { multiSettings } = await SettingsService.loadMultiSettings();
  if (multiSettings) appStore.dispatch(setMultiSettings(multiSettings));
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // Wide lines are hard to read, so that the column doesn't fill a tablet.
  column: {
    alignSelf: 'center',
    gap: moderateScale(SPACING.regular),
    width: '100%',
    maxWidth: moderateScale(420),
    paddingHorizontal: moderateScale(SPACING.regular),
  },
  title: { ...textObject('bold', 'big'), color: TEXT, textAlign: 'center' },
  version: {
    alignSelf: 'center',
    paddingVertical: moderateScale(SPACING.xtiny),
    paddingHorizontal: moderateScale(SPACING.small),
    borderRadius: moderateScale(SPACING.regular),
    backgroundColor: PALE_BLUE,
  },
  versionText: { ...textObject('regular', 'tiny', 'text'), color: GREY },
});
