/*
 * Shows what a child may open in up to three tabs, with a switch for each row. Two requests and a
 * local game catalogue give the groups, while the bans come from a query of their own. Once both
 * are there, toRows turns the groups of the active tab and the matching ban set into a flat list
 * of titles and entries. A switch only hands a choice to Choices; its position is read back from
 * the bans.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { bansQuery } from '#/core/account/bansQuery';
import { Choices } from '#/core/account/Choices';
import { Analytics } from '#/core/analytics/Analytics';
import { i18n, useTranslation } from '#/core/language/i18n';
import { useAppSelector } from '#/core/store/appStore';
import { ActivitiesApi } from '#/core/training/ActivitiesApi';
import { SIDE_COURSES } from '#/core/training/trainingPath';
import { TEXT } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { Waiting } from '#/shared/Waiting';
import { type BasicTab, ZBasicTabs } from '#/shared/ZBasicTabs';
import { ZSwitcher } from '#/shared/ZSwitcher';
import { CourseTile } from '../../CourseTile';
import { SWITCH_OFF } from '../../colors';
import { DetailsPage, PageTitle } from '../../DetailsPage';
import { PictureFrame } from '../../PictureFrame';
import { type ContentEntry, type ContentGroup, groupCourses, groupGames, groupLogic, toRows } from './contentGroups';

/**
 * These ids are also the keys of Content and the type that analytics gets.
 */
type TabId = 'logic' | 'courses' | 'games';

/**
 * Each name is a function, so it is translated when it is called and not once when the module
 * loads.
 */
const TABS: readonly BasicTab<TabId>[] = [
  { id: 'logic', name: () => i18n.t('course:ThemesScreen.Tabs.logic') },
  { id: 'courses', name: () => i18n.t('course:ThemesScreen.Tabs.course') },
  { id: 'games', name: () => i18n.t('course:ThemesScreen.Tabs.games') },
];

type Content = Record<TabId, ContentGroup[]>;

/** Switches that allow or forbid each thread of the logic course, each course and each game. */
export function ContentFilterVerticalScreen() {
  const { t } = useTranslation();
  // The logic activities are requested for this lesson, so it is part of the query key.
  const tl = useAppSelector(state => state.course.tl);
  // With a gcTime of 0 the lists leave the cache as soon as the screen is gone, and the next
  // opening loads them afresh.
  const lists = useQuery({ queryKey: ['content', tl], queryFn: () => loadContent(tl), gcTime: 0 });
  const access = useQuery(bansQuery);
  const [chosen, setChosen] = useState<BasicTab<TabId>>();
  const bans = access.data;
  // Stays undefined until both results are there. Without the bans, every switch would stand at
  // allowed.
  const content = bans && lists.data;

  // A tab without groups is hidden. While nothing is loaded, no tab passes.
  const tabs = TABS.filter(({ id }) => content?.[id].length);
  // The parent's own choice wins, then the first tab with content. The last fallback keeps active
  // defined during loading.
  const active = chosen ?? tabs[0] ?? TABS[0];
  // Three tabs share two ban sets: logic has its own, courses and games both use SIDE_COURSES.
  const tenant = active.id === 'logic' ? '' : SIDE_COURSES;

  // Runs on opening and when another tab becomes active; choosing the same tab again sends
  // nothing.
  useEffect(() => {
    Analytics.reportEvent('pz_child_access_showed', { type: active.id });
  }, [active.id]);

  // An effect event sees the latest bans, although the effect that calls it has no dependencies.
  const reportClosing = useEffectEvent(() => {
    Analytics.reportEvent('pz_child_access_closed', { toggle_updated: [...(bans?.[''] ?? [])] });
  });
  // Only the cleanup does something: it runs once, when the screen goes away.
  useEffect(() => () => reportClosing(), []);

  return (
    <DetailsPage
      data={content && toRows(content[active.id], bans[tenant])}
      keyExtractor={row => ('title' in row ? row.title : String(row.entry.id))}
      renderItem={({ item: row }) =>
        'title' in row ? (
          <Text role="heading" aria-level={2} style={styles.group}>
            {row.title}
          </Text>
        ) : (
          <EntryRow
            entry={row.entry}
            isSkill={!tenant}
            isAllowed={!bans?.[tenant].has(row.entry.id)}
            onChange={isAllowed => {
              // The switch says what is allowed and the choice what is banned, hence the negation:
              // turning off 'course:3' gives isBanned true.
              const { id, name } = row.entry;
              Choices.choose('ban', { tenant, id, name, isBanned: !isAllowed });
            }}
          />
        )
      }
    >
      <PageTitle title={t('personal:SettingsScreen.configureContent')} />
      {content ? (
        <ZBasicTabs
          tabs={tabs}
          activeTab={active}
          setActiveTab={setChosen}
          activeTabStyle={styles.activeTab}
          activeTextStyles={styles.activeText}
        />
      ) : (
        <Waiting
          hasFailed={[lists, access].some(({ isError, isFetching }) => isError && !isFetching)}
          onRetry={() => {
            // The content needs both results, so both are fetched again even if only one failed.
            lists.refetch();
            access.refetch();
          }}
        />
      )}
    </DetailsPage>
  );
}

interface RowProps {
  entry: ContentEntry;
  /** The entry belongs to the logic course and has a square picture. Courses and games have cards. */
  isSkill: boolean;
  /**
   * True when the entry's id is not in the ban set of its tab.
   */
  isAllowed: boolean;
  onChange: (isAllowed: boolean) => void;
}

/**
 * The row keeps no state of its own.
 */
function EntryRow({ entry: { name, picture, color }, isSkill, isAllowed, onChange }: RowProps) {
  return (
    <View style={styles.row}>
      {isSkill ? (
        <PictureFrame file={picture} size={36} />
      ) : (
        <CourseTile view={{ dashboardImage: picture, dashboardColor: color }} />
      )}
      <Text style={styles.name}>{name}</Text>
      <ZSwitcher accessibilityLabel={name} isActive={isAllowed} inactiveBackground={SWITCH_OFF} onChange={onChange} />
    </View>
  );
}

/**
 * Banned entries have to be listed too, or the parent couldn't switch them back on; both requests
 * ask for them.
 */
async function loadContent(targetLesson: number): Promise<Content> {
  // The requests run side by side. If one fails, the whole load fails and no tab is shown.
  const [logic, courses] = await Promise.all([
    ActivitiesApi.loadActivities({ type: 'all', targetLesson, withBanned: true }),
    ActivitiesApi.loadActivities({ type: 'course', withBanned: true }, SIDE_COURSES),
  ]);
  // The games need no request.
  return { logic: groupLogic(logic), courses: groupCourses(courses), games: groupGames() };
}

const styles = StyleSheet.create({
  activeTab: { borderRadius: moderateScale(27), backgroundColor: 'white' },
  activeText: { color: TEXT },
  group: { ...textObject('bold', 'regular', 'text'), marginTop: moderateScale(SPACING.regular), color: TEXT },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(SPACING.small),
    minHeight: moderateScale(54),
  },
  name: { ...textObject('regular', 'small', 'text'), flex: 1, color: TEXT },
});
