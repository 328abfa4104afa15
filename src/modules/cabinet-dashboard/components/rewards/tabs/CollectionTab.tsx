/*
 * Shows the tab that leads to the collections, wrapped in RewardTab, which draws the count and
 * lets a new sticker fly in. The present's config supplies the id of the newest sticker, whose
 * picture is looked up in the store. Whether there is a config also decides where a press leads.
 */
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { usePresent, useStickersCount } from '#/core/collections/usePresent';
import { useTranslation } from '#/core/language/i18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppSelector } from '#/core/store/appStore';
import { useExperiment } from '#/core/store/selectors';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { ZImage } from '#/shared/ZImage';
import type { TopicBodyHandle } from '../../../logic/useFade';
import { tabStyles } from '../../../tabSizes';
import { RewardTab } from './RewardTab';

/** Leads to the child's stickers and tells how many are new. */
export function CollectionTab({ logicRef }: { logicRef: RefObject<TopicBodyHandle | null> }) {
  const { t } = useTranslation();
  const isNewYear = useExperiment('newYearSale2023');
  const { config } = usePresent();
  // The last sticker counts as the newest. Without a config, or with an empty list, this is
  // undefined and no picture is found.
  const newest = config?.stickers.at(-1);
  // Only the background leaves the selector, so the array that `flatMap` builds anew on each run
  // doesn't count as a change.
  const picture = useAppSelector(
    ({ global }) => global.collections.flatMap(({ cards }) => cards).find(({ id }) => id === newest)?.background,
  );

  // Without a config no event is reported, and the navigator gets no particular screen to open.
  const open = () => {
    if (config) Analytics.reportEvent('dashboard_showed', { theme_id: 'sticker' });
    NavigationService.navigate('Collections', config ? { screen: 'Heroes' } : undefined);
  };
  // A missing picture becomes false, which RewardTab takes as nothing to fly. The count is passed
  // on all the same.
  return (
    <RewardTab
      count={useStickersCount()}
      reward={picture !== undefined && <ZImage source={picture} resizeMode="stretch" style={styles.sticker} />}
      logicRef={logicRef}
    >
      <SoundTouchable
        role="tab"
        aria-selected={false}
        accessibilityLabel={t('cabinet:MentorCollections.heroes')}
        onPress={open}
      >
        <View style={[tabStyles.tab, Boolean(isNewYear) && tabStyles.newYearTab]}>
          <ZImage source={require('../../../images/tab-collections@opt.png')} style={tabStyles.tabImage} />
        </View>
      </SoundTouchable>
    </RewardTab>
  );
}

const styles = StyleSheet.create({ sticker: { width: '100%', height: '100%' } });
