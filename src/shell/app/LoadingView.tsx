/*
 * Centres a large spinner on a white area that fills the space its parent gives it.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

export function LoadingView() {
  return (
    <View style={styles.screen}>
      <ActivityIndicator size="large" color="#7B61FF" />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
});
