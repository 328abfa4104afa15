/*
 * Shows the achievements from the store as badges in a row that scrolls sideways, two to a column.
 * Each mount asks for fresh data, while the list already in the store stays on screen. toBadges
 * turns that list into badges, which are then paired into columns. Without badges, Waiting takes
 * the place of the row. During the tutorial the row gets extra room at its right end for the
 * mentor.
 */
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { SlideInRight, SlideOutRight } from 'react-native-reanimated';
import { useAppDispatch, useAppSelector } from '#/core/store/appStore';
import { loadUserAchievements } from '#/core/store/globalThunks';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { roomScale, SPACING } from '#/shared/scaling';
import { Waiting } from '#/shared/Waiting';
import { CollectionsPage } from '../CollectionsPage';
import { ROOM_FOR_MENTOR, useMentorAction } from '../mentor/MentorContext';
import { useVisitReport } from '../useVisitReport';
import { CircleAchievement } from './CircleAchievement';
import { toBadges } from './chains';

const EDGE = roomScale(68);

/** What the child has achieved, and what comes next. */
export function AchievementsScreen() {
  const dispatch = useAppDispatch();
  const achievements = useAppSelector(state => state.global.achievements);
  const isTutorial = useMentorAction('achievements');
  const { left, right } = useSafeArea();
  // Analytics count the leaving of both award pages together.
  useVisitReport('achievements', { closedPage: 'monthly_awards' });

  const [hasFailed, setFailed] = useState(false);
  // The function must stay the same between renders, since the effect below runs it whenever it
  // changes. The failure flag is cleared first, so a retry goes back to waiting.
  const load = useCallback(() => {
    setFailed(false);
    // The page goes on showing the achievements that were loaded before. Without any it offers another try.
    dispatch(loadUserAchievements()).catch(() => setFailed(true));
  }, [dispatch]);
  useEffect(load, [load]);

  const badges = toBadges(achievements);
  // Badges at even places open a column and the next one goes below: five badges give [0, 1], [2,
  // 3] and [4, undefined]. The index in map counts columns, so 2 * index + 1 finds the partner.
  // The render skips the undefined one.
  const columns = badges.filter((_, index) => index % 2 === 0).map((badge, index) => [badge, badges[2 * index + 1]]);
  return (
    <CollectionsPage background={require('../images/achievements-screen-bg@opt.webp')}>
      {columns.length === 0 ? (
        <Waiting isOnDark hasFailed={hasFailed} onRetry={load} style={styles.page} />
      ) : (
        <Animated.View
          entering={SlideInRight.delay(100).duration(600)}
          exiting={SlideOutRight.duration(400)}
          style={styles.page}
        >
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={[
              styles.list,
              { paddingLeft: EDGE + left, paddingRight: EDGE + right + (isTutorial ? ROOM_FOR_MENTOR : 0) },
            ]}
          >
            {columns.map(column => (
              <View key={column[0].achievement.id}>
                {column.map(
                  badge =>
                    badge && (
                      <View key={badge.achievement.id} style={styles.badge}>
                        <CircleAchievement {...badge} />
                      </View>
                    ),
                )}
              </View>
            ))}
          </ScrollView>
        </Animated.View>
      )}
    </CollectionsPage>
  );
}

/**
 * The list's minWidth centres a few badges on the page, while a longer row grows past it and
 * scrolls.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { alignItems: 'center', justifyContent: 'center', minWidth: '100%', paddingTop: roomScale(40) },
  badge: { marginBottom: roomScale(SPACING.medium) },
});
