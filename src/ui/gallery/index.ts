/*
 * Starts the gallery in a web page, or a single model if shownModel is set, after the fonts have
 * loaded.
 */
import { AppRegistry } from 'react-native';

import { loadFonts } from '../assets';
import { Gallery } from './Gallery';
import { ShownModel } from './models';
import { shownModel } from './models/standIn';

AppRegistry.registerComponent('Gallery', () => (shownModel ? ShownModel : Gallery));

void loadFonts().then(() =>
  AppRegistry.runApplication('Gallery', { rootTag: document.getElementById('root') }),
);
