import { QueryClientProvider } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { Provider } from 'react-redux';
import { deviceEvents } from '#/core/deviceEvents';
import { queryClient } from '#/core/http/queryClient';
import { appStore } from '#/core/store/appStore';
import { KeyboardLift } from '#/platform/KeyboardLift';
import { Root } from './Root';
import { startUp } from './startUp';

startUp();

const announceTap = () => deviceEvents.emit('user:tap', undefined);

// Gives up at once, so it hears of every touch and never takes one away.
const tapDetector = Gesture.Manual().onTouchesDown((_event, manager) => {
  'worklet';
  manager.fail();
  scheduleOnRN(announceTap);
});

// A child may also play with a keyboard. The types don't know this event yet. A key's way down doesn't always get here:
// `missedPresses.web.ts` keeps it.
const keyDetector = { onKeyUpCapture: announceTap } as object;

export function App() {
  return (
    <GestureHandlerRootView style={styles.screen}>
      <GestureDetector gesture={tapDetector}>
        <View style={styles.screen} collapsable={false} {...keyDetector}>
          <QueryClientProvider client={queryClient}>
            <Provider store={appStore}>
              <SafeAreaProvider>
                <KeyboardLift>
                  <Root />
                </KeyboardLift>
              </SafeAreaProvider>
            </Provider>
          </QueryClientProvider>
        </View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
