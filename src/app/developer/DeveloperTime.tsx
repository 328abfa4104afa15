import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { INK } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { loadToday } from '#/shell/loadToday';

const REFRESH_EVERY_MS = 5000;

/** Today's booked time by category in seconds, over every screen. Touches go through it. */
export function DeveloperTime() {
  const [durationStats, setDurationStats] = useState<Record<string, number>>({});

  useEffect(() => {
    const refresh = () =>
      loadToday()
        .then(stats => setDurationStats(stats ?? {}))
        .catch(() => {
          // The last numbers stay.
        });
    refresh();
    const timer = setInterval(refresh, REFRESH_EVERY_MS);
    return () => clearInterval(timer);
  }, []);

  return (
    <View style={styles.box}>
      {Object.entries(sumByCategory(durationStats)).map(([category, seconds]) => (
        <Text key={category} style={styles.text}>{`${category}: ${seconds}`}</Text>
      ))}
    </View>
  );
}

function sumByCategory(durationStats: Record<string, number>) {
  const sum = (isCounted: (activity: string) => boolean) =>
    Object.entries(durationStats).reduce((total, [activity, time]) => total + (isCounted(activity) ? time : 0), 0);
  const sumOthers = (word: string) => sum(activity => activity.includes(word) && !activity.includes('logic'));
  const logic = sum(activity => activity.includes('logic'));
  const [side, video, game] = ['course', 'video', 'game'].map(sumOthers);
  return { logic, side, video, game, total: logic + side + video + game };
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    width: moderateScale(180),
    padding: moderateScale(SPACING.xtiny),
    borderRadius: moderateScale(SPACING.tiny),
    backgroundColor: 'white',
    pointerEvents: 'none',
  },
  text: { width: '33%', fontSize: moderateScale(10), color: INK },
});
