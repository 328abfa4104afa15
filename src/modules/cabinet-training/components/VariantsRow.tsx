/*
 * Lays out the current problem's variants side by side in equal widths. The problem comes from the
 * store but the passing from the parent, and both go to useVariantSelection, whose choose function
 * handles the presses. VariantButton's own defaults decide on border, padding and marking.
 */
import { StyleSheet, View } from 'react-native';
import type { Passing } from '#/core/content/Passing';
import { useAppSelector } from '#/core/store/appStore';
import { moderateScale, roomScale, SPACING } from '#/shared/scaling';
import { useVariantSelection } from '../useVariantSelection';
import { VariantButton } from './VariantButton';

/** The answer cards in the bottom panel. */
export function VariantsRow({ passing }: { passing: Passing | null }) {
  const problem = useAppSelector(state => state.training.problem);
  const { selectedIds, choose } = useVariantSelection(problem, passing);
  if (!problem) return null;
  const isMulti = problem.isMultiSelection();

  // The first variant alone decides the height for the whole row: 110 with a picture, 72 without
  // one or when there are no variants.
  return (
    <View
      role={isMulti ? 'group' : 'radiogroup'}
      style={[styles.row, { height: roomScale(problem.variants[0]?.image ? 110 : 72) }]}
    >
      {problem.variants.map((variant, place) => (
        <VariantButton
          key={`${problem.id}-${variant.id}`}
          variant={variant}
          place={place}
          isMulti={isMulti}
          isSelected={selectedIds.includes(variant.id)}
          isWaiting={!passing?.id && selectedIds.length === 0}
          passing={passing}
          onChoose={choose}
          style={styles.cell}
        />
      ))}
    </View>
  );
}

/**
 * Used by both row and cell, so the space at the outer edges, row plus cell, equals that between
 * two neighbours, cell plus cell.
 */
const GAP = moderateScale(SPACING.tiny);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingTop: GAP, paddingHorizontal: GAP },
  cell: { flex: 1, paddingHorizontal: GAP, paddingBottom: GAP },
});
