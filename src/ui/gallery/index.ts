import { AppRegistry } from 'react-native';

import { loadFonts } from '../assets';
import { Gallery } from './Gallery';

AppRegistry.registerComponent('Gallery', () => Gallery);

void loadFonts().then(() =>
  AppRegistry.runApplication('Gallery', { rootTag: document.getElementById('root') }),
);
