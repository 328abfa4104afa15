import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '#/core/store/appStore';
import { useSafeArea } from './hooks/useSafeArea';
import { SoundOpacityTouchable } from './SoundOpacityTouchable';
import { moderateScale } from './scaling';
import { Text } from './Text';

const MARGIN = 12;

/** Shows developers the ids of what is on the screen, and a button that skips the task. */
export function DeveloperInfo({ onDone }: { onDone: () => void }) {
  const { top, right } = useSafeArea();
  const userId = useAppSelector(state => state.auth.user?.userId);
  const tl = useAppSelector(state => state.course.tl);
  const problemId = useAppSelector(state => state.training.problem?.id);
  const threadId = useAppSelector(state => state.training.thread?.id);
  const rows = Object.entries({ userId, tl, problemId, threadId }).filter(([, value]) => value);

  return (
    <View style={[styles.box, { top: MARGIN + top, right }]}>
      {rows.map(([name, value]) => (
        <Text key={name}>
          {name}: {value}
        </Text>
      ))}
      <SoundOpacityTouchable style={styles.button} onPress={onDone}>
        <Text style={styles.label}>Next</Text>
      </SoundOpacityTouchable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    zIndex: 1000,
    width: moderateScale(200),
    padding: MARGIN,
    borderRadius: MARGIN,
    backgroundColor: 'white',
  },
  button: { marginTop: MARGIN / 2, padding: MARGIN / 2, borderRadius: MARGIN / 2, backgroundColor: '#4FC47A' },
  label: { color: 'white', textAlign: 'center' },
});
