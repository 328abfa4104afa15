/*
 * Renders the dashboard's tabs in a row that scrolls sideways when it gets too wide. A topic's tab
 * hands its id to `setActiveTopic`, and the new active id comes back as a prop, so the bar has no
 * state of its own. The tabs of the rewards are put in once: right after the games, or at the end
 * if there are no games. They and the colouring tab also get `logicRef`, to reach the topic's
 * body.
 */
import { Fragment, type RefObject } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { SlideInDown } from 'react-native-reanimated';
import { Analytics } from '#/core/analytics/Analytics';
import { usePresent } from '#/core/collections/usePresent';
import type { Topic } from '#/core/content/Topic';
import { useTranslation } from '#/core/language/i18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useExperiment } from '#/core/store/selectors';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { ART_TOPIC_ID, GAMES_TOPIC_ID } from '#contract/ids';
import type { TopicBodyHandle } from '../logic/useFade';
import { tabStyles } from '../tabSizes';
import { CollectionTab } from './rewards/tabs/CollectionTab';
import { ColoringTab } from './rewards/tabs/ColoringTab';
import { Tab } from './Tab';

interface Props {
  topics: readonly Topic[];
  /** From the parameters of the route, where it may be a text. */
  activeTopicId?: number | string;
  setActiveTopic: (id: number) => void;
  /** The shown topic, which is dimmed while a reward flies into its tab. */
  logicRef: RefObject<TopicBodyHandle | null>;
}

/**
 * Belongs to the bar's mounting, so the tabs slide in when the first topics arrive and not again
 * when the active one changes.
 */
const SLIDE_IN = SlideInDown.duration(800);

/** The tabs along the bottom edge: one for each topic and, beside the games, those of the rewards. */
export function DashboardFooter({ topics, activeTopicId, setActiveTopic, logicRef }: Props) {
  // Without topics there would be an empty bar, and without an id no tab could be the active one.
  // An id of 0 counts as missing too.
  if (topics.length === 0 || !activeTopicId) return null;
  // Decides where `RewardTabs` goes. With the games among the topics the loop adds it behind them;
  // otherwise it follows after the loop. The two conditions exclude each other, so the tabs can't
  // appear twice.
  const hasGames = topics.some(({ id }) => id === GAMES_TOPIC_ID);
  return (
    <Animated.View entering={SLIDE_IN} style={styles.bar}>
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        role="tablist"
        style={styles.scroll}
        contentContainerStyle={styles.row}
      >
        {topics.map(topic => {
          const { id, name } = topic;
          // Topic ids are numbers, so a text from the route has to be converted first: '7' would
          // not strictly equal 7, and no tab would be marked.
          const isActive = id === Number(activeTopicId);
          return (
            <Fragment key={id}>
              {id === ART_TOPIC_ID ? (
                <ColoringTab
                  topic={topic}
                  id={id}
                  isActive={isActive}
                  logicRef={logicRef}
                  onPress={art => setActiveTopic(art.id)}
                />
              ) : (
                <SoundTouchable
                  role="tab"
                  aria-selected={isActive}
                  accessibilityLabel={name}
                  onPress={() => setActiveTopic(id)}
                >
                  <Tab topic={topic} isActive={isActive} />
                </SoundTouchable>
              )}
              {id === GAMES_TOPIC_ID && <RewardTabs logicRef={logicRef} />}
            </Fragment>
          );
        })}
        {!hasGames && <RewardTabs logicRef={logicRef} />}
      </ScrollView>
    </Animated.View>
  );
}

/**
 * A component of its own, so that it can stand at either of two places in the bar and its hooks
 * run only when the bar has something to show.
 */
function RewardTabs({ logicRef }: Pick<Props, 'logicRef'>) {
  const { t } = useTranslation();
  // The rewards tab depends on this configuration and is left out without it. `CollectionTab` is
  // rendered in either case.
  const { config } = usePresent();
  const isNewYear = useExperiment('newYearSale2023');
  // Opens another screen instead of setting a topic, which is why the tab is never marked as
  // selected. The visit is reported under the topics' event, with 'collection' in place of a
  // topic's id.
  const openRewards = () => {
    Analytics.reportEvent('dashboard_showed', { theme_id: 'collection' });
    NavigationService.navigate('Collections');
  };
  return (
    <>
      {config && (
        <SoundTouchable
          role="tab"
          aria-selected={false}
          accessibilityLabel={t('cabinet:MentorCollections.rewards')}
          onPress={openRewards}
        >
          <View style={[tabStyles.tab, Boolean(isNewYear) && tabStyles.newYearTab]}>
            <ZImage source={require('../images/tab-rewards@opt.png')} style={tabStyles.tabImage} />
          </View>
        </SoundTouchable>
      )}
      <CollectionTab logicRef={logicRef} />
    </>
  );
}

/**
 * The bar spans the whole width, and `box-none` lets touches beside the tabs through to the topic
 * beneath. With `flexGrow: 0` the list is just as wide as its tabs, so the bar can centre it; from
 * `maxWidth` on it scrolls. `flex-end` sets tabs of different heights on the same lower edge.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    zIndex: 5,
    bottom: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  scroll: { flexGrow: 0, maxWidth: '100%' },
  row: { alignItems: 'flex-end', paddingHorizontal: moderateScale(SPACING.medium) },
});
