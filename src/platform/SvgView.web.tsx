import { Image } from 'react-native';

import type { SvgViewProps } from './SvgView';

/** Not "svg+xml;utf8,": the picture view would encode what follows once more. */
const toAddress = (xml: string) => `data:image/svg+xml,${encodeURIComponent(xml)}`;

/** Drawn as a picture: the browser honours its style sheets and runs none of its scripts. */
export function SvgView({ xml, address, style, accessibilityLabel }: SvgViewProps) {
  const source = xml ? toAddress(xml) : address;
  if (!source) return null;
  return (
    <Image
      accessibilityLabel={accessibilityLabel}
      source={{ uri: source }}
      resizeMode="contain"
      style={[{ width: '100%', height: '100%' }, style as object]}
    />
  );
}
