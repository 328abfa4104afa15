import { StyleSheet, View } from 'react-native';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { useTranslation } from '#/shell/i18n';
import { ParentZoneTabBar } from '../ParentZoneTabBar';
import { ScrollViewWrapper } from '../ScrollViewWrapper';

/** Everything that parents set: account, invitations, access, the app itself. */
export function SettingsScreen() {
  const { t } = useTranslation();
  return (
    <View style={styles.screen}>
      <ScrollViewWrapper topIndent={moderateScale(SPACING.big)}>
        <Text role="heading" style={styles.title}>
          {t('personal:SettingsScreen.title')}
        </Text>
        {/* AuthSettingsBlock, Share, AccessSettingsBlock, AppConfigurationBlock, AccountManagementBlock, version */}
      </ScrollViewWrapper>
      <ParentZoneTabBar />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  title: { ...textObject('bold', 'big'), color: '#39414B', textAlign: 'center' },
});
