import type { RefObject } from 'react';
import type { Topic } from '#/core/content/Topic';
import { SoundTouchable } from '#/shared/SoundTouchable';
import type { TopicBodyHandle } from '../../logic/useFade';
import { Tab } from '../Tab';

interface Props {
  topic: Topic;
  id: number;
  isActive: boolean;
  onPress: (topic: Topic) => void;
  logicRef: RefObject<TopicBodyHandle | null>;
}

/** The tab of the art topic. */
export function ColoringTab({ topic, isActive, onPress }: Props) {
  return (
    <SoundTouchable role="tab" aria-selected={isActive} accessibilityLabel={topic.name} onPress={() => onPress(topic)}>
      <Tab topic={topic} isActive={isActive} />
    </SoundTouchable>
  );
}
