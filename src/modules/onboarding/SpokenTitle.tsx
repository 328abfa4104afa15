import { type ComponentProps, type ComponentRef, useEffect, useRef } from 'react';
import { readFrom } from '#/platform/readFrom';
import { Text } from '#/shared/Text';

/** What a page asks or tells. The pages change by themselves: who can't see it is told by this. */
export function SpokenTitle(props: ComponentProps<typeof Text>) {
  const title = useRef<ComponentRef<typeof Text>>(null);
  useEffect(() => readFrom(title.current), []);
  return <Text ref={title} role="heading" tabIndex={-1} {...props} />;
}
