/*
 * Builds page sections out of what `alertOf` finds in the store. Each section uses one and the
 * same lookup to decide whether it has content and to act on the alert, and all of them wait on a
 * single fetch flag.
 */
import { BlockInfo } from '@/components/alert-cards/block-info';
import { CarArrivalStatus } from '@/components/alert-cards/car-arrival-status';
import { SupportNumberCard } from '@/components/support-number/support-number-card';
import { alertOf } from '@/core/home/selectors';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/store';

import type { PageSection } from '../section-list';

/**
 * Only an explicit `false` ends the loading; a flag that is still unset counts as loading too.
 */
const isLoading = ({ Home }: RootState) => Home.alertFetching !== false;

export const supportNumber: PageSection = {
  isLoading,
  hasContent: (state) => Boolean(alertOf('37')(state)?.show_support_number_card),
  Content: SupportNumberCard,
};

export const carArrival: PageSection = {
  isLoading,
  hasContent: (state) => Boolean(alertOf('111')(state)),
  // `Content` calls a hook, so it has to be rendered as a component and not called as a plain
  // function.
  Content: () => <CarArrivalStatus data={useAppSelector(alertOf('111'))?.metadata} />,
};

export const blockInfo: PageSection = {
  isLoading,
  hasContent: (state) => Boolean(alertOf('28')(state)),
  Content: () => <BlockInfo data={useAppSelector(alertOf('28'))?.metadata} />,
};
