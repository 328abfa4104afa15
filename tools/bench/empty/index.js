import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

/** An app that shows one word. Its start costs what the tools themselves cost. */
registerRootComponent(() => <Text testID="ready">Ready</Text>);
