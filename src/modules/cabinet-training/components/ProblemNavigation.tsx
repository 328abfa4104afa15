import { useNavigation } from '@react-navigation/native';
import { type ReactNode, use, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import { useAppSelector } from '#/core/store/appStore';
import { captureException } from '#/platform/crashReports';
import { TEXT } from '#/shared/colors';
import type { AnySource } from '#/shared/getSource';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { Spinner } from '#/shared/Spinner';
import { moderateScale } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { BlockService } from '../BlockService';
import { TrainingContext } from '../TrainingContext';
import { useTrainingParams } from '../useTrainingParams';

/** Steps through the problems of a list. */
export function ProblemNavigation({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { openThread } = use(TrainingContext);
  const { fromPersonal, tenant } = useTrainingParams();
  const { thread, problem } = useAppSelector(state => state.training);
  const [loadingId, setLoadingId] = useState(0);
  if (!fromPersonal || !thread || !problem) return null;

  const problems = thread.getAvailableProblems(problem);
  const place = problems.findIndex(({ id }) => id === problem.id);
  const previous = place > 0 ? problems[place - 1] : undefined;
  const next = place >= 0 ? problems[place + 1] : undefined;

  const open = async (neighbour: { id: number } | undefined) => {
    if (!neighbour || loadingId) return;
    setLoadingId(neighbour.id);
    try {
      const { id } = await BlockService.loadProblem(neighbour.id, { threadId: thread.id }, tenant);
      navigation.setParams({ problemId: id } as never);
    } catch (error) {
      // The puzzle stays, and another press tries again.
      captureException(error);
    }
    setLoadingId(0);
  };

  return (
    <View role="toolbar" style={[styles.bar, style]}>
      <Cell
        isIdle={!previous}
        isLoading={Boolean(previous && loadingId === previous.id)}
        icon={previous ? require('../images/arrow-left-18@opt.png') : require('../images/arrow-left-grey-18@opt.png')}
        onPress={() => open(previous)}
      >
        {t('training:Navigation.prev')}
      </Cell>
      <Cell icon={require('../images/menu-18@opt.png')} onPress={openThread}>
        {t('training:Navigation.menu')}
      </Cell>
      <Cell
        isLast
        isIdle={!next}
        isLoading={Boolean(next && loadingId === next.id)}
        icon={next ? require('../images/arrow-right-18@opt.png') : require('../images/arrow-right-grey-18@opt.png')}
        onPress={() => open(next)}
      >
        {t('training:Navigation.next')}
      </Cell>
    </View>
  );
}

interface CellProps {
  icon: AnySource;
  children: ReactNode;
  onPress: () => void;
  /** There is no problem in this direction. */
  isIdle?: boolean;
  isLoading?: boolean;
  /** Its arrow follows the text. */
  isLast?: boolean;
}

function Cell({ icon, children, onPress, isIdle = false, isLoading = false, isLast = false }: CellProps) {
  return (
    <SoundTouchable aria-disabled={isIdle} style={styles.cell} onPress={onPress}>
      <View style={[styles.content, isLast && styles.lastContent]}>
        {isLoading ? (
          <Spinner size={moderateScale(18)} color={TEXT} />
        ) : (
          <>
            <ZImage source={icon} style={styles.icon} />
            <Text numberOfLines={1} style={[styles.label, isIdle && styles.idleLabel]}>
              {children}
            </Text>
          </>
        )}
      </View>
    </SoundTouchable>
  );
}

/** How far below the bar a press still counts, as the bar is lower than a finger needs and has no room above it. */
const BELOW = Math.max(0, 44 - moderateScale(24));

const styles = StyleSheet.create({
  bar: {
    height: moderateScale(24),
    flexDirection: 'row',
    zIndex: 1,
    borderWidth: 1,
    borderColor: '#DFE6ED',
    borderBottomLeftRadius: moderateScale(18),
    borderBottomRightRadius: moderateScale(18),
    backgroundColor: '#FFF',
  },
  // Longer words get more of the bar.
  cell: { flexGrow: 1, flexShrink: 1, marginBottom: -BELOW, paddingBottom: BELOW },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRightWidth: 1,
    borderRightColor: '#DFE6ED',
  },
  lastContent: { flexDirection: 'row-reverse', borderRightWidth: 0 },
  icon: { width: moderateScale(18), height: moderateScale(18), marginHorizontal: moderateScale(4) },
  label: { ...textObject('bold', 'small'), flexShrink: 1, color: TEXT },
  idleLabel: { color: '#ADB8CC' },
});
