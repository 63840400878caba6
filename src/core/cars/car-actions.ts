/*
 * Connects the request for the host's cars to the Car slice through the shared resource actions,
 * which dispatch the request, receive and error actions below.
 */
import { getLangCodeFromLocale } from '@/core/locale/language';
import { resourceActions } from '@/core/store/resource';
import type { AppThunk } from '@/core/store/store';

import { carApi } from './car-api';

type CarList = Awaited<ReturnType<typeof carApi.GetList>>;

const carList = resourceActions<[language: string], CarList>({
  call: carApi.GetList,
  request: (fetch) => ({ type: 'CAR_REQUEST', fetch }),
  // The slice keeps the cars as items, while the caller still gets the answer with its cars field.
  receive: ({ cars, heading }) => ({ type: 'CAR_RECEIVE', items: cars, heading }),
  error: (error) => ({ type: 'CAR_ERROR', error }),
  status: ({ Car }) => Car,
});

export const carActions = {
  /** The host's cars, in the app's language; resolves with the whole answer. */
  fetchIfNeeded: (): AppThunk<Promise<CarList>> => (dispatch, getState) =>
    dispatch(carList.fetchIfNeeded(getLangCodeFromLocale(getState().Locale.locale))),
};
