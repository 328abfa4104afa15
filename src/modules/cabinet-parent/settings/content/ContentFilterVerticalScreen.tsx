import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { deviceEvents } from '#/core/deviceEvents';
import { i18n, useTranslation } from '#/core/language/i18n';
import { appStore } from '#/core/store/appStore';
import { ActivitiesApi } from '#/core/training/ActivitiesApi';
import { SIDE_COURSES } from '#/core/training/trainingPath';
import { captureException } from '#/platform/crashReports';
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
import { type Bans, useBans } from './useBans';

type TabId = 'logic' | 'courses' | 'games';

const TABS: readonly BasicTab<TabId>[] = [
  { id: 'logic', name: () => i18n.t('course:ThemesScreen.Tabs.logic') },
  { id: 'courses', name: () => i18n.t('course:ThemesScreen.Tabs.course') },
  { id: 'games', name: () => i18n.t('course:ThemesScreen.Tabs.games') },
];

type Content = Record<TabId, ContentGroup[]>;

/** What the child may open: each thread of the logic course, each course, each game. */
export function ContentFilterVerticalScreen() {
  const { t } = useTranslation();
  const { bans, setBans, setBanned, waitForServer } = useBans();
  const [content, setContent] = useState<Content>();
  const [attempt, setAttempt] = useState(1);
  const [failedAttempt, setFailedAttempt] = useState(0);
  const [chosen, setChosen] = useState<BasicTab<TabId>>();
  const isChanged = useRef(false);

  useEffect(() => {
    let isWanted = true;
    loadContent(appStore.getState().course.tl).then(
      found => {
        if (!isWanted) return;
        setBans(found.bans);
        setContent(found.content);
      },
      error => {
        captureException(error);
        if (isWanted) setFailedAttempt(attempt);
      },
    );
    return () => {
      isWanted = false;
    };
  }, [attempt, setBans]);

  const tabs = TABS.filter(({ id }) => content?.[id].length);
  const active = chosen ?? tabs[0] ?? TABS[0];
  const tenant = active.id === 'logic' ? '' : SIDE_COURSES;

  /** The child's side asks for its lists anew, but not before the server knows what is new. */
  const refreshChild = useEffectEvent(() => {
    if (isChanged.current) waitForServer().then(() => deviceEvents.emit('refresh-course', undefined));
  });
  useEffect(() => {
    Analytics.reportEvent('pz_child_access_showed', { type: active.id });
    return () => refreshChild();
  }, [active.id]);

  const reportClosing = useEffectEvent(() => {
    Analytics.reportEvent('pz_child_access_closed', { toggle_updated: [...bans['']] });
  });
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
            isAllowed={!bans[tenant].has(row.entry.id)}
            onChange={isAllowed => {
              isChanged.current = true;
              setBanned(tenant, row.entry, !isAllowed);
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
        <Waiting hasFailed={failedAttempt === attempt} onRetry={() => setAttempt(attempt + 1)} />
      )}
    </DetailsPage>
  );
}

interface RowProps {
  entry: ContentEntry;
  /** A part of the logic course; courses and games have cards. */
  isSkill: boolean;
  isAllowed: boolean;
  onChange: (isAllowed: boolean) => void;
}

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

async function loadContent(targetLesson: number): Promise<{ content: Content; bans: Bans }> {
  const [logic, courses, bannedLogic, bannedRest] = await Promise.all([
    ActivitiesApi.loadActivities({ type: 'all', targetLesson, withBanned: true }),
    ActivitiesApi.loadActivities({ type: 'course', withBanned: true }, SIDE_COURSES),
    ActivitiesApi.loadBannedActivities(),
    ActivitiesApi.loadBannedActivities(SIDE_COURSES),
  ]);
  return {
    content: { logic: groupLogic(logic), courses: groupCourses(courses), games: groupGames() },
    bans: {
      '': new Set(bannedLogic.map(({ activityId }) => activityId)),
      [SIDE_COURSES]: new Set(bannedRest.map(({ activityId }) => activityId)),
    },
  };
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
