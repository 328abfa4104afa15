import { StyleSheet } from 'react-native';
import type { Topic } from '#/core/content/Topic';
import { TOPIC_VIEWS } from '#/shared/catalogue/topicViews';
import { FileView } from '#/shared/FileView';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { Tile } from '../BarRow';

/** The sign of the main course. */
export const LogicTile = () => (
  <Tile color="#FFE3A8">
    <ZImage source={require('../images/logic-icon-54@opt.png')} style={styles.picture} />
  </Tile>
);

/** The picture of a topic that the child knows from the dashboard. */
export function TopicPicture({ topic }: { topic: Topic }) {
  const view = TOPIC_VIEWS[topic.id];
  if (view) return <ZImage source={view.tabImage} resizeMode="contain" style={styles.picture} />;
  return <FileView file={topic.dashboardImage} style={styles.picture} />;
}

export const TopicTile = ({ topic }: { topic: Topic }) => (
  <Tile color={TOPIC_VIEWS[topic.id]?.backgroundColor}>
    <TopicPicture topic={topic} />
  </Tile>
);

const styles = StyleSheet.create({ picture: { width: moderateScale(42), height: moderateScale(42) } });
