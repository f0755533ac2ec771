import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { App } from './src/app/app';

// Browsers start "main", which this registers. Phones start "sylva", as `native/with-root-name.ts` tells them.
registerRootComponent(App);
AppRegistry.registerComponent('sylva', () => App);
