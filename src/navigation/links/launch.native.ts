import { app } from '@/platform/app';

/** The link that started the app. */
export const launch = { link: app.launchLink(), isReload: false };
