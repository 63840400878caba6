import { fakeHttp } from '@/platform/http/fake';
import { fakeStorage } from '@/platform/storage/fake';

afterEach(() => {
  fakeHttp.reset();
  fakeStorage.reset();
});
