/*
 * Picks the view by the end of the address: `.svg` goes to `SvgView`, any other ending to
 * `ZImage`, and a missing or empty address draws nothing.
 */
import { type ImageProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { mediaCache } from '#/core/content/mediaCache';
import { SvgView } from '#/platform/SvgView';

import { ZImage } from './ZImage';

interface Props {
  url?: string;
  resizeMode?: ImageProps['resizeMode'];
  style?: StyleProp<ViewStyle>;
}

/** A picture of which only the address is known: svg drawing or pixels. */
export function ZSmartAsset({ url, resizeMode, style }: Props) {
  if (!url) return null;
  if (url.endsWith('.svg')) {
    // The cache may hold nothing for the address, or something that isn't text. `xml` is then
    // undefined and `SvgView` gets the address alone.
    const text = mediaCache.get(url);
    return <SvgView xml={typeof text === 'string' ? text : undefined} address={url} style={[style, styles.full]} />;
  }
  return (
    <ZImage
      source={{ uri: url, cache: 'force-cache' }}
      resizeMode={resizeMode}
      style={[styles.full, style as ImageProps['style']]}
    />
  );
}

const styles = StyleSheet.create({ full: { width: '100%', height: '100%' } });
