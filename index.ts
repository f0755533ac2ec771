import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { App } from './src/app/app';

// Browsers start this one, phones the other.
registerRootComponent(App);
AppRegistry.registerComponent('sylva', () => App);
