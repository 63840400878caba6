/*
 * Puts the card, the popup and both outcomes of the alert on show. All but the card open from a
 * button that dispatches to the real store, and the shown component then reacts to that state.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/base/button';
import type { Samples } from '@/components/samples';
import { showSupportNumberAlert, showSupportNumberPopup } from '@/core/home/home-actions';
import { useAppSelector } from '@/core/store/hooks';
import type { AppAction } from '@/core/store/slice';
import { store, type AppThunk } from '@/core/store/store';

import { SupportNumberAlert } from './support-number-alert';
import { SupportNumberCard } from './support-number-card';
import { SupportNumberPopup } from './support-number-popup';

/**
 * The action is made once, when the samples are defined, and dispatched again at each press. The
 * cast lets one call take thunks too.
 */
const opening = (action: AppAction | AppThunk, shown: ReactNode) => () => (
  <View style={{ minHeight: 160 }}>
    <Button title="Open" onPress={() => store.dispatch(action as AppAction)} look="default" />
    {shown}
  </View>
);

/**
 * A component of its own because the selector is a hook and must run during a render.
 */
const Popup = () => (
  <SupportNumberPopup isVisible={useAppSelector(({ Home }) => Home.showSupportNumberPopup)} />
);

export const supportNumberSamples: Samples = {
  SupportNumberCard,
  SupportNumberPopup: opening(showSupportNumberPopup(), <Popup />),
  'It worked': opening(
    showSupportNumberAlert({ isSuccess: true, isPrimary: true }),
    <SupportNumberAlert />,
  ),
  'It failed': opening(
    showSupportNumberAlert({ isSuccess: false, isPrimary: false }),
    <SupportNumberAlert />,
  ),
};
