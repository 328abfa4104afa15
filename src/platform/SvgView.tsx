import type { StyleProp, ViewStyle } from 'react-native';
import { SvgCss, SvgCssUri } from 'react-native-svg/css';

import { captureException } from './crashReports';

export interface SvgViewProps {
  /** The drawing itself; without it the address is fetched. */
  xml?: string;
  address?: string;
  /** The view fills its parent unless this says otherwise. */
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

/** An svg drawing of the server, style sheets inside included. */
export function SvgView({ xml, address, ...props }: SvgViewProps) {
  const common = { width: '100%', height: '100%', onError: captureException, ...props } as const;
  if (xml) return <SvgCss xml={xml} {...common} />;
  return address ? <SvgCssUri uri={address} {...common} /> : null;
}
