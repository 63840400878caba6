import { fakeHttp } from '@/platform/http/fake';
import { fakePermissions } from '@/platform/permissions/fake';
import { fakeStorage } from '@/platform/storage/fake';
import { fakeToast } from '@/platform/toast/fake';
import { fakeWebViews } from '@/platform/web-view/fake';

afterEach(() => {
  fakeHttp.reset();
  fakeStorage.reset();
  fakePermissions.reset();
  fakeToast.reset();
  fakeWebViews.reset();
});
