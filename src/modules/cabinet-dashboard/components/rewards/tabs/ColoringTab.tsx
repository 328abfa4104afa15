/*
 * Wraps the ordinary topic tab in RewardTab and adds the number of waiting colouring pages and the
 * face of the newest one. A press hands the topic back to the parent, which also decides whether
 * the tab is active.
 */
import type { RefObject } from 'react';
import { getWaitingPages, useColoringReward } from '#/core/collections/useColoringReward';
import type { Topic } from '#/core/content/Topic';
import { getUserPads } from '#/core/launchers/getUserPads';
import { useExperiment } from '#/core/store/selectors';
import { SoundTouchable } from '#/shared/SoundTouchable';
import type { TopicBodyHandle } from '../../../logic/useFade';
import { Tab } from '../../Tab';
import { PageFace } from '../PageFace';
import { RewardTab } from './RewardTab';

interface Props {
  topic: Topic;
  id: number;
  isActive: boolean;
  onPress: (topic: Topic) => void;
  logicRef: RefObject<TopicBodyHandle | null>;
}

/** The tab of the art topic; it tells how many colouring pages the child has earned and not seen yet. */
export function ColoringTab({ topic, isActive, onPress, logicRef }: Props) {
  const hasPages = useExperiment('coloringAsReward');
  const { config } = useColoringReward();
  // With the experiment off or no config this is an empty list, so the count is 0 and no badge
  // shows.
  const waiting = (hasPages && config && getWaitingPages(config)) || [];
  // Pad ids may be strings, so they are turned into numbers first: '12' matches page 12. For an
  // empty list `at(-1)` is undefined, which no number equals, so there is no picture.
  const newest = getUserPads().find(({ id }) => Number(id) === waiting.at(-1));
  return (
    <RewardTab count={waiting.length} reward={newest && <PageFace padId={newest.id} />} logicRef={logicRef}>
      <SoundTouchable
        role="tab"
        aria-selected={isActive}
        accessibilityLabel={topic.name}
        onPress={() => onPress(topic)}
      >
        <Tab topic={topic} isActive={isActive} />
      </SoundTouchable>
    </RewardTab>
  );
}
