import 'expo';
import './src/platform/network/messageEvent';

import { AppRegistry, Platform } from 'react-native';

import { handleBackgroundMessages } from './src/app/messages/pushMessages';
import { App } from './src/app/start/App';

const NAME = 'Tovi';

// A push message can start this script on a phone without any screen, and `App` loads with the
// first screen only.
handleBackgroundMessages();
AppRegistry.registerComponent(NAME, () => App);

if (Platform.OS === 'web') {
  AppRegistry.runApplication(NAME, { rootTag: document.getElementById('root') });
}
