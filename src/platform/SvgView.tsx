import { useEffect, useEffectEvent } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SvgCss, SvgCssUri } from 'react-native-svg/css';

export interface SvgViewProps {
  /** The drawing itself; without it the address is fetched. */
  xml?: string;
  address?: string;
  /** How it fits a room of another shape. */
  resizeMode?: 'contain' | 'cover' | 'stretch';
  /** The view fills its parent unless this says otherwise. */
  style?: StyleProp<ViewStyle>;
  onLoad?: () => void;
  onError?: (error: unknown) => void;
  accessibilityLabel?: string;
}

const FITS = { contain: 'xMidYMid meet', cover: 'xMidYMid slice', stretch: 'none' };

/** Shows an svg drawing of the server. Style sheets inside it work, too. */
export function SvgView({ xml, address, resizeMode = 'contain', style, onLoad, ...props }: SvgViewProps) {
  const tellLoaded = useEffectEvent(() => onLoad?.());
  useEffect(() => {
    if (xml) tellLoaded();
  }, [xml]);

  if (!xml && !address) return null;
  const fit = { preserveAspectRatio: FITS[resizeMode], width: '100%', height: '100%' } as const;
  const common = { ...fit, ...props };
  return (
    // This view takes the style, since `SvgCss` fills its parent whatever its own style says.
    <View style={[styles.whole, style]}>
      {xml ? <SvgCss xml={xml} {...common} /> : <SvgCssUri uri={address ?? null} onLoad={onLoad} {...common} />}
    </View>
  );
}

const styles = StyleSheet.create({ whole: { width: '100%', height: '100%' } });
