import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

// The floor under the app's size: what the frame alone brings.
registerRootComponent(() => <Text>Kivo</Text>);
