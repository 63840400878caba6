import { registerRootComponent } from 'expo';

import { HeadlessCheck } from './app/app';
import { followHost } from './app/follow-host';
import { showPush } from './core/notifications/show-push';
import { IsLoggedIn } from './core/session/auth-storage';
import { followStore } from './core/store/follow-store';
import { preloadFirstScreen } from './navigation/screens';
import { app } from './platform/app';
import { push } from './platform/push';
import { loadFonts } from './theme/load-fonts';

push.setBackgroundHandler(showPush);
followStore();
followHost();
// a released build leaves the gallery out
const inGallery = __DEV__ && globalThis.location?.pathname.startsWith('/gallery');
const Root = inGallery ? require('./app/gallery/gallery').Gallery : HeadlessCheck;
loadFonts(() => {
  registerRootComponent(Root);
  // a screen whose code can't be had now tries again when it opens
  if (!app.isHeadless())
    void IsLoggedIn()
      .then(preloadFirstScreen)
      .catch(() => {});
});
