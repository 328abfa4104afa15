import { useEffect, useImperativeHandle, useRef } from 'react';
import { AppState } from 'react-native';

import { type VideoHandle, VideoView, type VideoViewProps } from '#/platform/VideoView';

import { getAssetAddress } from './getAssetAddress';
import { type AnySource, getSource } from './getSource';

export interface VideoPlayerProps extends Omit<VideoViewProps, 'address'> {
  source?: AnySource;
}

/** Plays every video of the app. It rests while the app is in the background. */
export function VideoPlayer({ ref, source, paused = false, ...props }: VideoPlayerProps) {
  const video = useRef<VideoHandle>(null);
  const opened = getSource(source);

  useEffect(() => {
    if (paused) return;
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') video.current?.resume();
      else video.current?.pause();
    });
    return () => subscription.remove();
  }, [paused]);
  useImperativeHandle(
    ref,
    () => ({
      pause: () => video.current?.pause(),
      resume: () => video.current?.resume(),
      seek: seconds => video.current?.seek(seconds),
    }),
    [],
  );

  return <VideoView {...props} ref={video} paused={paused} address={opened ? getAssetAddress(opened) : undefined} />;
}
