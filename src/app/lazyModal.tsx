import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ModalProps } from '#/core/modals/modals';
import { Spinner } from '#/shared/Spinner';
import { lazyScreen } from './lazyScreen';

/** A modal whose code comes on first use. */
export function lazyModal(load: () => Promise<ComponentType<ModalProps>>) {
  const Modal = lazyScreen(load, Waiting);
  return Object.assign(
    (props: ModalProps) => (
      <View style={[StyleSheet.absoluteFill, styles.layer]} pointerEvents="box-none">
        <Modal {...props} />
      </View>
    ),
    { preload: Modal.preload },
  );
}

function Waiting() {
  return (
    <View style={styles.waiting}>
      <Spinner size="large" color="white" />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { zIndex: 100 },
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.3)' },
});
