import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { VideoViewProps } from './VideoView';

const FITS = { contain: 'contain', cover: 'cover', stretch: 'fill' } as const;

/** Before the first touch browsers play only muted videos. The video then begins muted, and sounds from a touch on. */
async function play(video: HTMLVideoElement): Promise<void> {
  // `play` would begin an ended film anew. On phones it stays at its end.
  if (video.ended) return;
  try {
    await video.play();
  } catch (error) {
    if (!(error instanceof DOMException) || error.name !== 'NotAllowedError' || video.muted) return;
    video.muted = true;
    const unmute = () => {
      video.muted = false;
    };
    window.addEventListener('pointerup', unmute, { once: true, capture: true });
    // If the browser refuses this, too, the video stays at its first picture.
    await video.play().catch(() => {});
  }
}

export function VideoView({
  ref,
  address,
  poster,
  resizeMode = 'contain',
  repeat = false,
  paused = false,
  muted = false,
  volume = 1,
  controls = false,
  onLoad,
  onProgress,
  onEnd,
  onError,
  style,
  accessibilityLabel,
}: VideoViewProps) {
  const element = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    if (element.current) element.current.volume = volume;
  }, [volume]);
  useEffect(() => {
    const video = element.current;
    if (!video || !address) return;
    if (paused) video.pause();
    else play(video);
    return () => video.pause();
  }, [address, paused]);

  useImperativeHandle(
    ref,
    () => ({
      pause: () => element.current?.pause(),
      resume: () => {
        if (element.current) play(element.current);
      },
      seek: seconds => {
        if (element.current) element.current.currentTime = seconds;
      },
    }),
    [],
  );

  return (
    <View style={[styles.box, style]}>
      <video
        ref={element}
        aria-label={accessibilityLabel}
        src={address || undefined}
        poster={poster || undefined}
        loop={repeat}
        muted={muted}
        controls={controls}
        playsInline
        disablePictureInPicture
        style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: FITS[resizeMode] }}
        // Not `onLoadedData`: before a video plays, Safari loads only its metadata.
        onLoadedMetadata={({ currentTarget: video }) =>
          onLoad?.({ duration: video.duration, naturalSize: { width: video.videoWidth, height: video.videoHeight } })
        }
        onTimeUpdate={({ currentTarget: video }) => onProgress?.({ currentTime: video.currentTime })}
        onEnded={onEnd}
        onError={({ currentTarget: video }) => onError?.(video.error)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
