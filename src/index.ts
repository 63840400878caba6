import { registerRootComponent } from 'expo';

import { App } from './app/app';
import { followStore } from './core/store/follow-store';
import { loadFonts } from './theme/load-fonts';

followStore();
// a released build leaves the gallery out
const inGallery = __DEV__ && globalThis.location?.pathname.startsWith('/gallery');
loadFonts(() => registerRootComponent(inGallery ? require('./app/gallery/gallery').Gallery : App));
