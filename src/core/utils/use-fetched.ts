import { useEffect, useEffectEvent, useState } from 'react';

import type { ApiError } from '@/core/api/types';

import { useLatest } from './use-latest';

interface Fetched<Value> {
  data?: Value;
  isFetching: boolean;
  error: ApiError | null;
}

/**
 * What one screen alone fetches: at first, again when what it `dependsOn` changes, and on `reload`. The
 * latest request wins, and the old data stays until newer has come. Nothing is asked for without a
 * `dependsOn`. `ResourceView` draws the outcome.
 */
export function useFetched<Value>(fetch: () => Promise<Value>, dependsOn: string | undefined) {
  const [state, setState] = useState<Fetched<Value>>({ isFetching: false, error: null });
  const latest = useLatest();

  const load = async () => {
    setState(({ data }) => ({ data, isFetching: true, error: null }));
    try {
      const data = await latest(fetch());
      setState({ data, isFetching: false, error: null });
    } catch (failure) {
      setState(({ data }) => ({ data, isFetching: false, error: failure as ApiError }));
    }
  };
  const reload = () => void load();
  const loadAgain = useEffectEvent(reload);
  useEffect(() => {
    if (dependsOn !== undefined) loadAgain();
  }, [dependsOn]);

  const { data, ...status } = state;
  return { data, status, reload };
}
