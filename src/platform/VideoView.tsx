import { useEventListener } from 'expo';
import { VideoView as NativeVideoView, useVideoPlayer } from 'expo-video';
import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export interface VideoHandle {
  pause(): void;
  resume(): void;
  seek(seconds: number): void;
}

export interface VideoLoad {
  naturalSize: { width: number; height: number };
  /** Seconds. */
  duration: number;
}

export interface VideoViewProps {
  ref?: Ref<VideoHandle>;
  /** Where the video lies; without one nothing plays. */
  address?: string;
  /** Address of the picture shown until the video is there. */
  poster?: string;
  resizeMode?: 'contain' | 'cover' | 'stretch';
  repeat?: boolean;
  paused?: boolean;
  muted?: boolean;
  volume?: number;
  controls?: boolean;
  onLoad?: (load: VideoLoad) => void;
  onProgress?: (progress: { currentTime: number }) => void;
  onEnd?: () => void;
  onError?: (error: unknown) => void;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

const FITS = { contain: 'contain', cover: 'cover', stretch: 'fill' } as const;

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
  const [isDrawn, setDrawn] = useState(false);
  const player = useVideoPlayer(address ?? null, created => {
    created.audioMixingMode = 'mixWithOthers';
    created.timeUpdateEventInterval = onProgress ? 0.25 : 0;
  });

  useEventListener(player, 'sourceLoad', ({ duration, availableVideoTracks }) =>
    onLoad?.({ duration, naturalSize: availableVideoTracks[0]?.size ?? { width: 0, height: 0 } }),
  );
  useEventListener(player, 'playToEnd', () => onEnd?.());
  useEventListener(player, 'timeUpdate', ({ currentTime }) => onProgress?.({ currentTime }));
  useEventListener(player, 'statusChange', ({ status, error }) => {
    if (status === 'error') onError?.(error);
  });

  useEffect(() => {
    Object.assign(player, { loop: repeat, muted, volume });
  }, [player, repeat, muted, volume]);
  useEffect(() => {
    if (paused) player.pause();
    else player.play();
  }, [player, paused]);

  useImperativeHandle(
    ref,
    () => ({
      pause: () => player.pause(),
      resume: () => player.play(),
      seek: seconds => {
        player.currentTime = seconds;
      },
    }),
    [player],
  );

  return (
    <View style={[styles.box, style]}>
      {poster && !isDrawn ? (
        <Image source={{ uri: poster }} resizeMode={resizeMode} style={StyleSheet.absoluteFill} />
      ) : null}
      <NativeVideoView
        accessibilityLabel={accessibilityLabel}
        player={player}
        contentFit={FITS[resizeMode]}
        nativeControls={controls}
        surfaceType="textureView"
        style={StyleSheet.absoluteFill}
        onFirstFrameRender={() => setDrawn(true)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
