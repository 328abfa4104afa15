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

/** Turns any source into one for `Image`. A string is an address. Without a source the picture's place stays, empty. */
function toImageSource(source: AnySource): ImageSourcePropType {
  const found = getSource(source);
  if (typeof found === 'string') return { uri: found };
  return found ?? {};
}

/**
 * Android would halve pictures that are wider than 2048 pixels, and blur long rows of frames. The app's own pictures
 * (which are numbers here) have the right size already, so they keep it.
 */
const keepPixels = (source: ImageSourcePropType) => (typeof source === 'number' ? 'none' : 'auto');

/** Reports a picture that can't be loaded: all that a child sees of it is an empty place. */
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

/** Without this, browsers would draw a background picture of the app in its own size. */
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
