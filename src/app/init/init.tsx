import { LoadingView } from './loading-view';

export function Init() {
  return <LoadingView />;
}
