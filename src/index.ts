import { registerRootComponent } from 'expo';

import { App } from './app/app';
import { followStore } from './core/store/follow-store';

followStore();
registerRootComponent(App);
