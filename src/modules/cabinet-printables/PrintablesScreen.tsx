import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { useTranslation } from '#/core/language/i18n';
import { MaterialType } from '#/core/training/MaterialApi';
import { useMaterials } from '#/core/training/useMaterials';
import { useTopics } from '#/core/training/useTopics';
import { Background } from '#/shared/catalogue/Background';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale, SPACING } from '#/shared/scaling';
import { TitleBar } from '#/shared/TitleBar';
import { Waiting } from '#/shared/Waiting';
import { LOGIC_TOPIC_ID } from '#contract/ids';
import { buildCategories } from './buildCategories';
import { PrintablesCategory } from './PrintablesCategory';

/** Worksheets to print, by topic. */
export function PrintablesScreen() {
  const { t } = useTranslation();
  const goBack = useGoBack();
  const { left, right, bottom } = useSafeArea();
  const topics = useTopics();
  const materials = useMaterials({ type: MaterialType.PRINTABLE });
  const categories = buildCategories(topics.data ?? [], materials.filteredMaterials);
  const isLoading = topics.isLoading || materials.isLoading;

  useEffect(() => {
    Analytics.reportEvent('worksheets_showed');
  }, []);

  const retry = () => {
    topics.refetch();
    materials.refetch();
  };

  return (
    <View style={styles.screen}>
      <Background activeTopicId={LOGIC_TOPIC_ID} />
      <TitleBar
        title={t('course:PrintablesScreen.printables')}
        icon={require('#/shared/images/back-24@opt.png')}
        onBack={goBack}
      />
      {categories.length === 0 && <Waiting isOnDark hasFailed={!isLoading} onRetry={retry} style={styles.waiting} />}
      {categories.length > 0 && (
        <FlatList
          data={categories}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => <PrintablesCategory category={item} />}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[
            styles.list,
            {
              paddingLeft: moderateScale(SPACING.medium) + left,
              paddingRight: moderateScale(SPACING.medium) + right,
              paddingBottom: moderateScale(SPACING.medium) + bottom,
            },
          ]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#7446EE' },
  waiting: { flex: 1 },
  list: { gap: moderateScale(SPACING.medium), paddingTop: moderateScale(SPACING.regular) },
});
