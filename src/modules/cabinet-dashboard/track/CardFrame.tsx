import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { fetchForOutage } from '#/shared/fetchPictures';
import { roomScale } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';

interface Props {
  picture: ReactNode;
  footer?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The white card of the dashboard: a picture, over a strip with its name if it has one. */
export function CardFrame({ picture, footer, style }: Props) {
  return (
    <View testID="card" style={[styles.frame, style]}>
      <View style={styles.card}>
        <View style={styles.picture}>{picture}</View>
        {footer !== undefined && <View style={styles.footer}>{footer}</View>}
      </View>
    </View>
  );
}

/**
 * The name in the strip. A badge in the corner leaves it less room. A long name is drawn smaller, and never cut off.
 */
export function CardName({ name, isBesideBadge }: { name: string; isBesideBadge: boolean }) {
  const [width, setWidth] = useState(0);
  const room = isBesideBadge ? NAME_WIDTH - BADGE_WIDTH : NAME_WIDTH;
  return (
    <View style={[styles.line, isBesideBadge && styles.besideBadge]}>
      <Text
        style={[
          styles.name,
          isBesideBadge && styles.fromStart,
          width > room && { transform: [{ scale: room / width }] },
        ]}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        {name}
      </Text>
    </View>
  );
}

const NO_NETWORK = require('../images/wifi-108@opt.png');
// Loaded ahead, as this picture is shown when there is no network.
fetchForOutage(NO_NETWORK);

/** Lies over a picture that can't be used without a network. */
export function OfflineVeil() {
  return (
    <View style={styles.veil}>
      <ZImage source={NO_NETWORK} style={styles.wifi} />
    </View>
  );
}

const NAME_WIDTH = roomScale(180);
const BADGE_WIDTH = roomScale(36);

const styles = StyleSheet.create({
  frame: {
    width: roomScale(216),
    height: roomScale(192),
    paddingBottom: roomScale(6),
    borderRadius: roomScale(24),
    overflow: 'hidden',
    backgroundColor: '#E5E8FE',
  },
  card: { flex: 1, borderRadius: roomScale(24), overflow: 'hidden', backgroundColor: 'white' },
  picture: { flex: 1, overflow: 'hidden' },
  footer: { height: roomScale(36), justifyContent: 'center', alignItems: 'center' },
  // Wider than the card, so that a name's whole length can be measured.
  line: { width: 3 * NAME_WIDTH, alignItems: 'center' },
  name: { ...textObject('bold', 'small', 'header'), color: '#5A5776' },
  besideBadge: { alignSelf: 'flex-start', alignItems: 'flex-start', left: roomScale(18) },
  fromStart: { transformOrigin: 'left' },
  veil: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(33, 37, 77, 0.8)',
  },
  wifi: { width: roomScale(108), height: roomScale(108) },
});
