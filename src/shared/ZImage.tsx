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

/** A text is an address; no picture is an empty one, so that the place stays. */
function toImageSource(source: AnySource): ImageSourcePropType {
  const found = getSource(source);
  if (typeof found === 'string') return { uri: found };
  return found ?? {};
}

/** A picture that doesn't come leaves its place empty, and somebody must hear of it. */
const reportLoss = (source: AnySource, onError: ImageProps['onError']) => (event: ImageErrorEvent) => {
  captureMessage('A picture is missing', { source });
  onError?.(event);
};

export type ZImageProps = Omit<ImageProps, 'source'> & { source: AnySource; ref?: Ref<Image> };

/** The picture view that also takes files of asset packs. */
export function ZImage({ source, onError, ...props }: ZImageProps) {
  return <Image {...props} source={toImageSource(source)} onError={reportLoss(source, onError)} />;
}

type ZImageBackgroundProps = Omit<ImageBackgroundProps, 'source'> & { source: AnySource; children?: ReactNode };

/** In browsers a picture of the app would keep its own size behind the content. */
const WHOLE = { width: '100%', height: '100%' } as const;

export function ZImageBackground({ source, imageStyle, onError, ...props }: ZImageBackgroundProps) {
  return (
    <ImageBackground
      {...props}
      imageStyle={[WHOLE, imageStyle]}
      source={toImageSource(source)}
      onError={reportLoss(source, onError)}
    />
  );
}

export const AnimatedZImage = Animated.createAnimatedComponent(ZImage);
