import { useEffect, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { SlideInRight, SlideOutRight } from 'react-native-reanimated';
import { Analytics } from '#/core/analytics/Analytics';
import type { CollectionCard } from '#/core/collections/CollectionCard';
import { useTranslation } from '#/core/language/i18n';
import { appStore, useAppDispatch, useAppSelector } from '#/core/store/appStore';
import { loadCollections, loadRatingSettings } from '#/core/store/globalThunks';
import { TEXT } from '#/shared/colors';
import { moderateScale } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { useInternetReachable } from '#/shell/useInternetReachable';
import { SEASONS_COLLECTION_ID } from '#contract/ids';
import { CardPreview } from '../CardPreview';
import { CollectionsLoader } from '../CollectionsLoader';
import { CollectionsPage } from '../CollectionsPage';
import { useMentorAction } from '../mentor/MentorContext';
import { useVisitReport } from '../useVisitReport';
import { NoteCard } from './NoteCard';
import { SeasonsDesk } from './SeasonsDesk';
import { layOutSeasons } from './seasonPlaces';

const PAGE = 'monthly_awards';

/** The cups of the months, on their shelves. */
export function SeasonsScreen() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const collections = useAppSelector(state => state.global.collections);
  const settings = useAppSelector(state => state.global.ratingSettings);
  const isOnline = useInternetReachable();
  const isTutorial = useMentorAction('rewards');
  const [cup, setCup] = useState<CollectionCard>();
  const [isNoteOpen, setIsNoteOpen] = useState(false);
  useVisitReport(PAGE);

  useEffect(() => {
    const keep = () => {
      // The page goes on showing what was loaded before.
    };
    dispatch(loadRatingSettings()).catch(keep);
    // The last puzzles may have won a cup.
    if (appStore.getState().global.collections.length) dispatch(loadCollections()).catch(keep);
  }, [dispatch]);

  const places = useMemo(() => {
    const cups = collections.find(({ id }) => id === SEASONS_COLLECTION_ID)?.cards ?? [];
    const season = settings && {
      cupId: settings.seasons.current.rewards.find(({ type }) => type === 'cup')?.params.id,
    };
    return layOutSeasons(cups, season ?? undefined, isOnline);
  }, [collections, settings, isOnline]);

  const openCup = (won: CollectionCard) => {
    Analytics.reportEvent('collections_card_showed', { page_name: PAGE }, ['appsFlyer']);
    setCup(won);
  };
  const openNote = () => {
    Analytics.reportEvent('collections_details_showed', { page_name: PAGE }, ['appsFlyer']);
    setIsNoteOpen(true);
  };
  return (
    <CollectionsPage background={require('../images/seasons-bg@opt.webp')}>
      {collections.length === 0 ? (
        <CollectionsLoader />
      ) : (
        <Animated.View
          entering={SlideInRight.delay(100).duration(600)}
          exiting={SlideOutRight.duration(400)}
          style={styles.page}
        >
          <SeasonsDesk places={places} isTutorial={isTutorial} onCupPress={openCup} onEmptyPlacePress={openNote} />
        </Animated.View>
      )}
      {cup && (
        <CardPreview
          key={cup.id}
          picture={cup.background ?? cup.image}
          width={300}
          height={334}
          onClose={() => setCup(undefined)}
        />
      )}
      {isNoteOpen && (
        <NoteCard
          picture={<ZImage source={require('../images/trophy-modal-icon@opt.png')} style={styles.cups} />}
          onClose={() => setIsNoteOpen(false)}
        >
          <Text style={styles.note}>{t('cabinet:TrophyModal.title')}</Text>
        </NoteCard>
      )}
    </CollectionsPage>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  cups: { width: moderateScale(156), height: moderateScale(102) },
  note: {
    ...textObject('bold', 'medium', 'header'),
    maxWidth: moderateScale(204),
    color: TEXT,
    textAlign: 'center',
  },
});
