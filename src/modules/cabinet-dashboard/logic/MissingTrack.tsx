import { ScrollView, StyleSheet } from 'react-native';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale } from '#/shared/scaling';
import { Waiting } from '#/shared/Waiting';
import { useInternetReachable } from '#/shell/useInternetReachable';
import { CardLoading } from '../track/CardLoading';
import { TRACK_EDGE } from '../track/trackSizes';

const PLACEHOLDERS = ['1', '2', '3', '4', '5'];

/**
 * Shown while there is no track. Without a network it shows empty cards, as the track loads by itself when the network
 * is back.
 */
export function MissingTrack({ hasFailed, askAgain }: { hasFailed: boolean; askAgain: () => void }) {
  const { left, right } = useSafeArea();
  const isOnline = useInternetReachable();
  if (isOnline || hasFailed) return <Waiting isOnDark hasFailed={hasFailed} onRetry={askAgain} />;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.placeholders}
      contentContainerStyle={{ alignItems: 'center', paddingLeft: TRACK_EDGE + left, paddingRight: TRACK_EDGE + right }}
    >
      {PLACEHOLDERS.map(key => (
        <CardLoading key={key} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  placeholders: { position: 'absolute', top: moderateScale(36), bottom: moderateScale(18), left: 0, right: 0 },
});
