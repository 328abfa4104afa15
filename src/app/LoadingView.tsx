import { StyleSheet, View } from 'react-native';
import { Spinner } from '#/shared/Spinner';

export function LoadingView() {
  return (
    <View style={styles.screen}>
      <Spinner size="large" color="#7B61FF" />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
});
