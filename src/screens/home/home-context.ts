import { createContext, useContext } from 'react';

import type { Id } from '@/core/api/read';
import type { ListingSuggestion } from '@/core/home/types';
import type { HomeRouteRequest } from '@/navigation/routes/home-page-codes';

/** What the home screen does for its sections. */
export interface Home {
  /** The router of the server's codes. */
  handleHomeNavigationChange: (request: HomeRouteRequest) => void;
  /** Selects a car, if the host has it. */
  handleNotificationSelectedCar: (carId?: Id) => void;
  checkListingAndHandleOneClickListingSuggestionClick: (suggestion: ListingSuggestion) => void;
  /** The server is being asked whether a suggestion can be taken. */
  isChecking: boolean;
  /** Nothing else asks for the host's attention. */
  maySurvey: boolean;
}

export const HomeContext = createContext<Home | null>(null);

export function useHome(): Home {
  const home = useContext(HomeContext);
  if (!home) throw new Error('There is no home screen around this section');
  return home;
}
