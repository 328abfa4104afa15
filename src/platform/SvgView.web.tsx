import { Image, type ImageStyle, type StyleProp } from 'react-native';

import type { SvgViewProps } from './SvgView';

/** Not "data:image/svg+xml;utf8,": `Image` would encode such an address a second time. */
const toAddress = (xml: string) => `data:image/svg+xml;charset=utf-8,${encodeURIComponent(xml)}`;

/** Drawn as a picture: the browser honours its style sheets and runs none of its scripts. */
export function SvgView({
  xml,
  address,
  resizeMode = 'contain',
  style,
  onLoad,
  onError,
  accessibilityLabel,
}: SvgViewProps) {
  const source = xml ? toAddress(xml) : address;
  if (!source) return null;
  return (
    <Image
      accessibilityLabel={accessibilityLabel}
      source={{ uri: source }}
      resizeMode={resizeMode}
      style={[{ width: '100%', height: '100%' }, style as StyleProp<ImageStyle>]}
      onLoad={onLoad}
      onError={onError}
    />
  );
}
