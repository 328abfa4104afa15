import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { FlatList, Image, StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { useAppSelector } from '#/core/store/appStore';
import { useColumns } from '#/shared/hooks/useColumns';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale, SPACING } from '#/shared/scaling';
import { TitleBar } from '#/shared/TitleBar';
import { Waiting } from '#/shared/Waiting';
import { ZImage } from '#/shared/ZImage';
import { Activity } from './Activity';
import type { CategoriesStackParams } from './CategoriesStack';
import { pickAvailable } from './categories';
import { getPreview } from './getActivityPicture';
import { useCategories } from './useCategories';
import { type CategoryActivityItem, useCategoryActivities } from './useCategoryActivities';

const CATEGORY_BG_COLORS = ['#C65367', '#1F7FA6', '#23854A', '#5268E3', '#C85A22', '#8E5BBB'];
const CATEGORY_BG_PATTERNS = [
  require('./images/stars-300@opt.png'),
  require('./images/points-300@opt.png'),
  require('./images/cloud-300@opt.png'),
];

/** How many pictures are loaded before the grid is shown: as many as the child sees first, and a few more. */
const PREFETCHED = 20;
/** Milliseconds after which the grid is shown in any case, as a picture may never come. */
const LONGEST_PREFETCH = 5000;

/** Everything there is to do in one theme. */
export function CategoryScreen() {
  const { id } = useRoute<RouteProp<CategoriesStackParams, 'Category'>>().params;
  const goBack = useGoBack();
  const { left, right, bottom } = useSafeArea();
  const columns = useColumns(5, 100);
  const tl = useAppSelector(state => state.course.tl);
  const { categories, isLoading, retry } = useCategories();
  const category = categories.flatMap(({ topics }) => topics).find(topic => topic.id === id);
  const activities = useCategoryActivities(pickAvailable(category?.activities ?? [], tl));
  const { items } = activities;
  const isReady = usePreviews(items, !isLoading && !activities.isLoading);

  const askAgain = () => {
    retry();
    activities.retry();
  };

  useEffect(() => {
    Analytics.reportEvent('categories_opened', { theme_id: id });
  }, [id]);

  return (
    <View style={[styles.screen, { backgroundColor: CATEGORY_BG_COLORS[id % CATEGORY_BG_COLORS.length] }]}>
      <ZImage
        source={CATEGORY_BG_PATTERNS[id % CATEGORY_BG_PATTERNS.length]}
        resizeMode="repeat"
        style={styles.pattern}
      />
      <TitleBar title={category?.name ?? ''} icon={require('./images/close-24@opt.png')} onBack={goBack} />
      {!isReady || items.length === 0 ? (
        <Waiting isOnDark hasFailed={isReady} onRetry={askAgain} style={styles.waiting} />
      ) : (
        <FlatList
          // A list can't change its number of columns, so that another one has to take its place.
          key={columns}
          data={items}
          numColumns={columns}
          keyExtractor={getKey}
          renderItem={({ item }) => <Activity activity={item} categoryId={id} width={`${100 / columns}%`} />}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{
            paddingTop: moderateScale(SPACING.regular),
            paddingLeft: moderateScale(32) + left,
            paddingRight: moderateScale(32) + right,
            paddingBottom: moderateScale(SPACING.regular) + bottom,
          }}
        />
      )}
    </View>
  );
}

function getKey({ threadProblemData, gameData, id, type }: CategoryActivityItem): string {
  return `${threadProblemData?.id ?? gameData?.id ?? gameData?.name ?? id}-${type}`;
}

/** Loads the first pictures and tells when the grid can be shown. Without this it would fill tile by tile. */
function usePreviews(items: readonly CategoryActivityItem[], isLoaded: boolean): boolean {
  const [isReady, setIsReady] = useState(false);
  const addresses = items.map(getPreview).filter(Boolean).slice(0, PREFETCHED).join('\n');

  useEffect(() => {
    if (isReady || !isLoaded) return;
    let isShown = true;
    const loading = addresses ? addresses.split('\n').map(address => Image.prefetch(address)) : [];
    const show = () => {
      if (isShown) setIsReady(true);
    };
    Promise.allSettled(loading).then(show);
    const timer = setTimeout(show, LONGEST_PREFETCH);
    return () => {
      isShown = false;
      clearTimeout(timer);
    };
  }, [isReady, isLoaded, addresses]);
  return isReady;
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  pattern: { position: 'absolute', width: '100%', height: '100%' },
  waiting: { flex: 1 },
});
