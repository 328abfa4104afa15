import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { useTranslation } from '#/core/language/i18n';
import { useAppSelector } from '#/core/store/appStore';
import { Background } from '#/shared/catalogue/Background';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale, SPACING } from '#/shared/scaling';
import { TitleBar } from '#/shared/TitleBar';
import { Waiting } from '#/shared/Waiting';
import { LOGIC_TOPIC_ID } from '#contract/ids';
import { pickAvailable } from './categories';
import { ParentCategory } from './ParentCategory';
import { useCategories } from './useCategories';

/** All themes with activities for the child's age. They're grouped into shelves. */
export function CategoriesScreen() {
  const { t } = useTranslation();
  const goBack = useGoBack();
  const { left, right, bottom } = useSafeArea();
  const tl = useAppSelector(state => state.course.tl);
  const { categories, isLoading, retry } = useCategories();
  const shelves = categories
    .map(shelf => ({
      ...shelf,
      topics: shelf.topics
        .map(topic => ({ ...topic, activities: pickAvailable(topic.activities, tl) }))
        .filter(({ activities }) => activities.length > 0),
    }))
    .filter(({ topics }) => topics.length > 0);

  useEffect(() => {
    Analytics.reportEvent('categories_showed');
  }, []);

  return (
    <View style={styles.screen}>
      <Background activeTopicId={LOGIC_TOPIC_ID} />
      <TitleBar
        title={t('course:CategoriesScreen.categories')}
        icon={require('./images/close-24@opt.png')}
        onBack={goBack}
      />
      {shelves.length === 0 && <Waiting isOnDark hasFailed={!isLoading} onRetry={retry} style={styles.waiting} />}
      {shelves.length > 0 && (
        <FlatList
          data={shelves}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => <ParentCategory category={item} />}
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

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#7446EE' },
  waiting: { flex: 1 },
});
