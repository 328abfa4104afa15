import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

/** The least that the same tools can show: what a start costs before the app itself costs anything. */
registerRootComponent(() => <Text testID="ready">Ready</Text>);
