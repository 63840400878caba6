import { registerRootComponent } from 'expo';

import { HeadlessCheck } from './app/app';
import { followHost } from './app/follow-host';
import { showPush } from './core/notifications/show-push';
import { followStore } from './core/store/follow-store';
import { push } from './platform/push';
import { loadFonts } from './theme/load-fonts';

push.setBackgroundHandler(showPush);
followStore();
followHost();
// a released build leaves the gallery out
const inGallery = __DEV__ && globalThis.location?.pathname.startsWith('/gallery');
const Root = inGallery ? require('./app/gallery/gallery').Gallery : HeadlessCheck;
loadFonts(() => registerRootComponent(Root));
