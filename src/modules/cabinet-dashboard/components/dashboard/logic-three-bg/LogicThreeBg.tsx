import type { Ref } from 'react';
import { Logic, type TopicBodyHandle } from '../../logic/Logic';

export function LogicThreeBg({ ref }: { ref?: Ref<TopicBodyHandle> }) {
  return <Logic ref={ref} />;
}
