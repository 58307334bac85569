import 'expo';
import './src/platform/network/messageEvent';

import { AppRegistry, Platform } from 'react-native';

import { handleBackgroundMessages } from './src/app/messages/pushMessages';
import { App } from './src/app/start/App';

/** The native projects start the app by its name. */
const app = { name: 'Tovi', displayName: 'Tovi' };

// A push message can start this script on a phone without any screen, and `App` loads with the
// first screen only.
handleBackgroundMessages();
AppRegistry.registerComponent(app.name, () => App);

if (Platform.OS === 'web') {
  AppRegistry.runApplication(app.name, { rootTag: document.getElementById('root') });
}
