import { StyleSheet, View } from 'react-native';
import { useColumns } from '#/shared/hooks/useColumns';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import type { ShowcaseCategory } from './buildCategories';
import { PrintableCard } from './PrintableCard';

/** One topic with its worksheets. */
export function PrintablesCategory({ category }: { category: ShowcaseCategory }) {
  const width = `${100 / useColumns(3, 150)}%` as const;
  return (
    <View style={styles.category}>
      <Text style={styles.name}>{category.name}</Text>
      <View style={styles.cards}>
        {category.materials.map(material => (
          <PrintableCard key={material.id} material={material} style={[styles.card, { width }]} />
        ))}
      </View>
    </View>
  );
}

const GAP = moderateScale(SPACING.regular);

const styles = StyleSheet.create({
  category: { gap: moderateScale(SPACING.regular) },
  name: { ...textObject('bold', 'big'), color: 'white' },
  // Half of each gap lies on either side of a card: the outer ones stand flush with the name.
  cards: { flexDirection: 'row', flexWrap: 'wrap', rowGap: GAP, marginHorizontal: -GAP / 2 },
  card: { paddingHorizontal: GAP / 2 },
});
