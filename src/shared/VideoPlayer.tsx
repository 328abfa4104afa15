import { useImperativeHandle, useRef } from 'react';

import { type VideoHandle, VideoView, type VideoViewProps } from '#/platform/VideoView';

import { getAssetAddress } from './getAssetAddress';
import { type AnySource, getSource } from './getSource';
import { useIsSeen } from './hooks/useIsSeen';

export interface VideoPlayerProps extends Omit<VideoViewProps, 'address'> {
  source?: AnySource;
}

/** Plays every video of the app. It rests while it can't be seen. */
export function VideoPlayer({ ref, source, paused = false, ...props }: VideoPlayerProps) {
  const video = useRef<VideoHandle>(null);
  const opened = getSource(source);
  const isSeen = useIsSeen();
  useImperativeHandle(
    ref,
    () => ({
      pause: () => video.current?.pause(),
      resume: () => video.current?.resume(),
      seek: seconds => video.current?.seek(seconds),
    }),
    [],
  );

  return (
    <VideoView
      {...props}
      ref={video}
      paused={paused || !isSeen}
      address={opened ? getAssetAddress(opened) : undefined}
    />
  );
}
