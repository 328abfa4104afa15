import { StyleSheet, View } from 'react-native';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { Category } from './Category';
import type { CategoryGroup } from './categories';

/** One shelf: its name and its themes. */
export function ParentCategory({ category }: { category: CategoryGroup }) {
  return (
    <View>
      <Text style={styles.name}>{category.name}</Text>
      <View style={styles.tiles}>
        {category.topics.map(topic => (
          <Category key={topic.id} category={topic} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  name: { ...textObject('bold', 'big'), marginBottom: moderateScale(SPACING.regular), color: 'white' },
  // The negative margins make up for the padding of the tiles, so that the outer ones are in line with the name.
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginTop: moderateScale(-9),
    marginHorizontal: moderateScale(-9),
    marginBottom: moderateScale(15),
  },
});
