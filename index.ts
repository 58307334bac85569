import 'expo';

import { AppRegistry, Platform } from 'react-native';

import { App } from './src/app/start/App';

const NAME = 'Tovi';

AppRegistry.registerComponent(NAME, () => App);

if (Platform.OS === 'web') {
  AppRegistry.runApplication(NAME, { rootTag: document.getElementById('root') });
}
