import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { useColumns } from '#/shared/hooks/useColumns';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZSmartAsset } from '#/shared/ZSmartAsset';
import { CategoriesStack, type CategoriesStackParams } from './CategoriesStack';
import type { CategoryTopic } from './categories';

/** The tile of a theme, with how much of it the child has done. */
export function Category({ category }: { category: CategoryTopic }) {
  const navigation = useNavigation<StackNavigationProp<CategoriesStackParams, 'List'>>();
  const { id, name, dashboardColor, dashboardImage, activities } = category;
  const columns = useColumns(3, 150);
  const sum = (key: 'completed' | 'total') => activities.reduce((all, { progress }) => all + (progress?.[key] ?? 0), 0);

  return (
    <SoundTouchable
      accessibilityLabel={name}
      style={[styles.tile, { width: `${100 / columns}%` }]}
      onPress={() => navigation.navigate(CategoriesStack.Category, { id })}
    >
      <View style={[styles.card, { backgroundColor: dashboardColor }]}>
        <View style={styles.picture}>
          <ZSmartAsset url={dashboardImage?.url} resizeMode="cover" />
        </View>
        <View style={styles.footer}>
          <Text numberOfLines={2} style={styles.name}>
            {name}
          </Text>
        </View>
        <View style={styles.badge}>
          <Text style={styles.count}>{`${sum('completed')} / ${sum('total')}`}</Text>
        </View>
      </View>
    </SoundTouchable>
  );
}

const styles = StyleSheet.create({
  tile: { aspectRatio: 33 / 26, padding: moderateScale(9) },
  card: { flex: 1, overflow: 'hidden', borderRadius: moderateScale(SPACING.small) },
  picture: { flex: 1 },
  footer: {
    height: moderateScale(36),
    justifyContent: 'center',
    paddingHorizontal: moderateScale(SPACING.small),
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  name: { ...textObject('bold', 'small'), color: 'white', textAlign: 'center' },
  badge: {
    position: 'absolute',
    top: moderateScale(6),
    right: moderateScale(6),
    height: moderateScale(18),
    justifyContent: 'center',
    paddingHorizontal: moderateScale(6),
    borderRadius: moderateScale(9),
    backgroundColor: 'rgba(33, 37, 77, 0.85)',
  },
  count: { ...textObject('bold', 'xtiny'), color: 'white' },
});
