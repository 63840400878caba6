import { configureStore, type ThunkAction } from '@reduxjs/toolkit';

import { rootReducer } from './root-reducers';
import type { AppAction } from './slice';

export const createStore = () =>
  configureStore({
    reducer: rootReducer,
    // the tree holds the promises of pending requests, which the toolkit's checks refuse
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  });

export const store = createStore();

export type RootState = ReturnType<typeof store.getState>;
export type AppDispatch = typeof store.dispatch;
export type AppThunk<Result = void> = ThunkAction<Result, RootState, unknown, AppAction>;
