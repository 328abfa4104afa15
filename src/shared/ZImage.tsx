import type { ReactNode, Ref } from 'react';
import {
  Image,
  ImageBackground,
  type ImageBackgroundProps,
  type ImageErrorEvent,
  type ImageProps,
  type ImageSourcePropType,
} from 'react-native';
import Animated from 'react-native-reanimated';

import { captureMessage } from '#/platform/crashReports';

import { type AnySource, getSource } from './getSource';
import { useAttempts } from './hooks/useAttempts';

/** A text is an address; no picture is an empty one, so that the place stays. */
function toImageSource(source: AnySource): ImageSourcePropType {
  const found = getSource(source);
  if (typeof found === 'string') return { uri: found };
  return found ?? {};
}

/**
 * Android would halve what is wider than 2048 pixels, and turn a long row of frames into a smudge. Ours are made to
 * size.
 */
const keepPixels = (source: ImageSourcePropType) => (typeof source === 'number' ? 'none' : 'auto');

/** A picture that doesn't come leaves its place empty until the network is back, and somebody must hear of it. */
const reportLoss = (source: AnySource, onError: ImageProps['onError']) => (event: ImageErrorEvent) => {
  captureMessage('A picture is missing', { source });
  onError?.(event);
};

export type ZImageProps = Omit<ImageProps, 'source'> & { source: AnySource; ref?: Ref<Image> };

/** The picture view that also takes files of asset packs. */
export function ZImage({ source, onError, ...props }: ZImageProps) {
  const found = toImageSource(source);
  const { attempt, noteFailure } = useAttempts();
  const handleError = reportLoss(source, event => {
    noteFailure();
    onError?.(event);
  });
  return <Image key={attempt} resizeMethod={keepPixels(found)} {...props} source={found} onError={handleError} />;
}

type ZImageBackgroundProps = Omit<ImageBackgroundProps, 'source'> & { source: AnySource; children?: ReactNode };

/** In browsers a picture of the app would keep its own size behind the content. */
const WHOLE = { width: '100%', height: '100%' } as const;

export function ZImageBackground({ source, imageStyle, onError, ...props }: ZImageBackgroundProps) {
  const found = toImageSource(source);
  return (
    <ImageBackground
      resizeMethod={keepPixels(found)}
      {...props}
      imageStyle={[WHOLE, imageStyle]}
      source={found}
      onError={reportLoss(source, onError)}
    />
  );
}

export const AnimatedZImage = Animated.createAnimatedComponent(ZImage);
