/*
 * Shows the newer and the older header, and the car chip by itself, for one sandbox car.
 * `storeWith` fills a real store by dispatching, and `forCar` wraps the header in what it reads
 * from: the store, the modals and a route.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { Provider } from 'react-redux';

import { ModalProvider } from '@/components/modals/modal-provider';
import { longText, type Samples } from '@/components/samples';
import { sandboxHosts } from '@/components/sandbox-samples';
import { createStore } from '@/core/store/store';

import { AppHeader } from './app-header';
import { CarSelection } from './car-selection';
import { OldHeader } from './old-header';

const car = { ...sandboxHosts['two cars'].cars[0], ratings: 4.7 };

function storeWith(name: string) {
  // The car has to be both in the list and selected, as `CarSelection` looks the selected id up
  // among the items and draws nothing when it finds none.
  const store = createStore();
  // Read by `OldHeader` alone, which shows its chat button with a badge of 2.
  const chat_config = { enabled: true, label: 'Chats', unread_count: 2 };
  store.dispatch({ type: 'CAR_RECEIVE', items: [{ ...car, name }], heading: {} });
  store.dispatch({ type: 'SELECT_CAR', carId: car.id, qelId: car.qel.id });
  store.dispatch({ type: 'PROGRAM_DETAILS_RECEIVE', carId: car.id, data: { chat_config } });
  return store;
}

/** On a page of a host whose car is called so. */
const forCar = (name: string, header: ReactNode) =>
  function OnPage() {
    // The initialiser runs once per mounted sample; creating the store directly in the body would
    // replace it on every render.
    const [store] = useState(() => storeWith(name));
    return (
      <Provider store={store}>
        <ModalProvider>
          <NavigationRouteContext value={{ key: 'home', name: 'HomeScreen' }}>
            {header}
          </NavigationRouteContext>
        </ModalProvider>
      </Provider>
    );
  };

export const appHeaderSamples: Samples = {
  AppHeader: forCar(car.name, <AppHeader />),
  'A long name': forCar(longText, <AppHeader />),
  'The car alone': forCar(car.name, <AppHeader showHamburger={false} showEarnings={false} />),
  CarSelection: forCar(car.name, <CarSelection />),
  OldHeader: forCar(car.name, <OldHeader programType="whiteboard" />),
};
