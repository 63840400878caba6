import { configure } from '@testing-library/react-native';

import { fakeAnalytics } from '@/platform/analytics-bridge/fake';
import { fakeAttribution } from '@/platform/attribution/fake';
import { fakeChat } from '@/platform/chat/fake';
import { crashLines } from '@/platform/crash-log/fake';
import { fakeHttp } from '@/platform/http/fake';
import { fakeNotifications } from '@/platform/local-notifications/fake';
import { fakeLocation } from '@/platform/location/fake';
import { fakePermissions } from '@/platform/permissions/fake';
import { fakePush } from '@/platform/push/fake';
import { fakeStorage } from '@/platform/storage/fake';
import { fakeToast } from '@/platform/toast/fake';
import { fakeUpdates } from '@/platform/updates/fake';
import { fakeWebViews } from '@/platform/web-view/fake';

// the real one draws nothing until a phone has told it about its screen
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

// as long as a busy machine may take
configure({ asyncUtilTimeout: 10_000 });

afterEach(() => {
  crashLines.length = 0;
  fakeAnalytics.reset();
  fakeAttribution.reset();
  fakeChat.reset();
  fakeHttp.reset();
  fakeLocation.reset();
  fakeNotifications.reset();
  fakePermissions.reset();
  fakePush.reset();
  fakeStorage.reset();
  fakeToast.reset();
  fakeUpdates.reset();
  fakeWebViews.reset();
});

// the store tells of an answer with the next frame, which would come after the last test
afterAll(() => new Promise((done) => requestAnimationFrame(done)));
