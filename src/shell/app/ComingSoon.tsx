import { useRoute } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '#/shared/Text';
import type { ModalProps } from '../modals';
import { NavigationService } from '../NavigationService';

/** Stands in for a screen that isn't built yet. */
export function ComingSoon() {
  const route = useRoute();
  return (
    <Pressable style={styles.screen} onPress={() => NavigationService.goBack()} accessibilityRole="button">
      <Text style={styles.name}>{route.name}</Text>
    </Pressable>
  );
}

/** Stands in for a modal that isn't built yet. */
export function ComingSoonModal({ onClose }: ModalProps) {
  return (
    <Pressable style={[StyleSheet.absoluteFill, styles.backdrop]} onPress={onClose} accessibilityRole="button">
      <View style={styles.card}>
        <Text style={styles.name}>...</Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#F4F1FF' },
  name: { fontSize: 24, color: '#4B3F72' },
  backdrop: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.7)' },
  card: { padding: 40, borderRadius: 18, backgroundColor: 'white' },
});
