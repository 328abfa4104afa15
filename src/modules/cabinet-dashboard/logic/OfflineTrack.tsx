import { ScrollView, StyleSheet } from 'react-native';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale } from '#/shared/scaling';
import { CardLoading } from '../track/CardLoading';
import { TRACK_EDGE } from '../track/trackSizes';

const PLACEHOLDERS = ['1', '2', '3', '4', '5'];

/** A row of cards that wait for the network. */
export function OfflineTrack() {
  const { left, right } = useSafeArea();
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
