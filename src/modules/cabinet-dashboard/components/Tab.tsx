/*
 * Draws a topic's tab, whose size and background colour both follow one shared value between 0
 * (inactive) and 1 (active). A change of isActive starts a timing towards the other end, and the
 * animated style derives the look from it without a React render per frame. The picture inside
 * comes either from the server or from the app's own catalogue.
 */
import { useEffect } from 'react';
import Animated, {
  Easing,
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import type { Topic } from '#/core/content/Topic';
import { useExperiment } from '#/core/store/selectors';
import { TOPIC_VIEWS } from '#/shared/catalogue/topicViews';
import { FileView } from '#/shared/FileView';
import { ZImage } from '#/shared/ZImage';
import { ACTIVE_TAB_SIZE, TAB_SIZE, tabStyles } from '../tabSizes';

/**
 * The inactive colour comes first and the active one second, matching the input range [0, 1]
 * below.
 */
const COLORS = ['rgba(0,0,0,0.15)', 'rgba(255,255,255,1)'];
const NEW_YEAR_COLORS = ['#57BB6F', '#FF6557'];
const GROWTH = { duration: 400, easing: Easing.linear };

interface Props {
  topic: Topic;
  isActive: boolean;
}

/** The picture of a topic; it grows while the topic is shown. */
export function Tab({ topic, isActive }: Props) {
  const isNewYear = Boolean(useExperiment('newYearSale2023'));
  // Starts at 0 even for a tab that is active when it mounts, so that such a tab grows into place
  // too.
  const activity = useSharedValue(0);
  useEffect(() => {
    activity.set(withTiming(isActive ? 1 : 0, GROWTH));
  }, [isActive, activity]);

  const colors = isNewYear ? NEW_YEAR_COLORS : COLORS;
  const look = useAnimatedStyle(() => {
    // Halfway, at 0.5, the side is the mean of TAB_SIZE and ACTIVE_TAB_SIZE.
    const size = interpolate(activity.get(), [0, 1], [TAB_SIZE, ACTIVE_TAB_SIZE]);
    return { width: size, height: size, backgroundColor: interpolateColor(activity.get(), [0, 1], colors) };
  });

  return (
    <Animated.View style={[tabStyles.tab, look]}>
      <TabPicture topic={topic} />
      {isNewYear && isActive && <ZImage source={require('../images/tab-bow-icon@opt.png')} style={tabStyles.tabBow} />}
    </Animated.View>
  );
}

/** The app's own picture of the topic, unless the server has changed it. */
function TabPicture({ topic: { id, dashboardImage } }: { topic: Topic }) {
  const view = TOPIC_VIEWS[id];
  // A topic without a catalogue entry has no url to compare, so its server picture is used. Equal
  // urls mean that the bundled picture is the same one, and nothing has to be fetched.
  if (dashboardImage && view?.url !== dashboardImage.url) {
    return <FileView file={dashboardImage} style={tabStyles.tabImage} />;
  }
  // With neither picture, the tab keeps just its coloured background.
  return view ? <ZImage source={view.tabImage} resizeMode="contain" style={tabStyles.tabImage} /> : null;
}
