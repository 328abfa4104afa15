import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePresent, useStickersCount } from '#/core/collections/usePresent';
import { useExperiment } from '#/core/store/selectors';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { Analytics } from '#/shell/Analytics';
import { useTranslation } from '#/shell/i18n';
import { NavigationService } from '#/shell/NavigationService';
import type { TopicBodyHandle } from '../../logic/useFade';
import { tabStyles } from '../../tabSizes';

/** Leads to the child's stickers and tells how many are new. */
export function CollectionTab(_props: { logicRef: RefObject<TopicBodyHandle | null> }) {
  const { t } = useTranslation();
  const isNewYear = useExperiment('newYearSale2023');
  const { config } = usePresent();
  const count = useStickersCount();

  const open = () => {
    if (config) Analytics.reportEvent('dashboard_showed', { theme_id: 'sticker' });
    NavigationService.navigate('Collections', config ? { screen: 'Heroes' } : undefined);
  };
  return (
    <SoundTouchable accessibilityLabel={t('cabinet:MentorCollections.heroes')} onPress={open}>
      <View style={[tabStyles.tab, Boolean(isNewYear) && tabStyles.newYearTab]}>
        <ZImage source={require('../../images/tab-rewards@opt.png')} style={tabStyles.tabImage} />
        {count > 0 && (
          <View style={styles.badge}>
            <Text style={styles.count}>{count}</Text>
          </View>
        )}
      </View>
    </SoundTouchable>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: moderateScale(-4),
    right: moderateScale(-4),
    minWidth: moderateScale(20),
    alignItems: 'center',
    padding: moderateScale(4),
    borderRadius: moderateScale(10),
    backgroundColor: '#FF6557',
  },
  count: { ...textObject('bold', 'tiny', 'header'), color: 'white' },
});
