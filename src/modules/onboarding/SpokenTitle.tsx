import { type ComponentProps, type ComponentRef, useEffect, useRef } from 'react';
import { readFrom } from '#/platform/readFrom';
import { Text } from '#/shared/Text';

/** The heading of a page. It makes screen readers go on with the new page, as the pages change without their notice. */
export function SpokenTitle(props: ComponentProps<typeof Text>) {
  const title = useRef<ComponentRef<typeof Text>>(null);
  useEffect(() => readFrom(title.current), []);
  return <Text ref={title} role="heading" tabIndex={-1} {...props} />;
}
