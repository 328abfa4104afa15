/*
 * Lays out the variants of the store's current problem as a wrapping grid of VariantButtons.
 * useVariantSelection supplies the chosen ids and the choose function, and every card reports its
 * press to that one function. The size of a cell follows from the number of variants.
 */
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { useAppSelector } from '#/core/store/appStore';
import { moderateScale, SPACING } from '#/shared/scaling';
import { useVariantSelection } from '../useVariantSelection';
import { VariantButton } from './VariantButton';

/** The answer cards inside the problem. */
export function VariantsGrid() {
  const problem = useAppSelector(state => state.training.problem);
  const passing = useAppSelector(state => state.training.passing);
  const { selectedIds, choose } = useVariantSelection(problem, passing);
  // This has to stay below the hooks, which must run in the same order on each render.
  if (!problem) return null;
  const isMulti = problem.isMultiSelection();
  // Borderless tiles show that they are chosen only when several can be chosen; bordered cards
  // show it in both cases.
  const noBorder = Boolean(problem.settings.variants.noBorder);
  const cell = getCellSize(problem.variants.length);

  return (
    <View role={isMulti ? 'group' : 'radiogroup'} style={styles.grid}>
      {problem.variants.map((variant, place) => {
        const isSelected = selectedIds.includes(variant.id);
        // The key includes the problem's id, so a new problem mounts new cards, with fresh
        // animation state, even if variant ids repeat.
        return (
          <VariantButton
            key={`${problem.id}-${variant.id}`}
            variant={variant}
            place={place}
            isMulti={isMulti}
            isSelected={isSelected}
            isWaiting={!passing?.id && selectedIds.length === 0}
            isMarked={isSelected && (isMulti || !noBorder)}
            passing={passing}
            padding={12}
            noBorder={noBorder}
            onChoose={choose}
            style={[styles.cell, cell]}
          />
        );
      })}
    </View>
  );
}

/**
 * One card fills the grid and two share its width at full height. Three or four stand two to a row
 * at half height, and from five on three to a row, where 33% keeps the sum just below the full
 * width.
 */
function getCellSize(count: number): { width: DimensionValue; height: DimensionValue } {
  if (count <= 2) return { width: `${100 / count}%`, height: '100%' };
  return { width: count <= 4 ? '50%' : '33%', height: '50%' };
}

const styles = StyleSheet.create({
  grid: {
    flex: 1,
    width: '100%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    paddingTop: moderateScale(SPACING.regular),
    paddingHorizontal: moderateScale(SPACING.tiny),
  },
  cell: { paddingHorizontal: moderateScale(SPACING.tiny), paddingBottom: moderateScale(SPACING.small) },
});
