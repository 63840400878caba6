/*
 * Supplies variants of the car card to the samples, all over the same list of made-up cars. Each
 * variant keeps its own chosen id, so a pick in one leaves the others as they are.
 */
import { useState } from 'react';

import { longText, type Samples } from '@/components/samples';
import type { Id } from '@/core/api/read';
import { hostCar } from '@/core/cars/types';
import { settings } from '@/core/config/settings';

import { CarFilter } from './car-filter';

/**
 * `hostCar` may give nothing for an entry; `flatMap` with an empty array then drops it. The
 * picture's number is the id modulo 6: 11 gives 5, 12 gives 0 and 13 gives 1.
 */
const cars = [
  { id: 11, name: 'Aster VX', license: 'KA01AB1234', ratings: 4.7 },
  { id: 12, name: longText, license: 'KA05CD5678' },
  { id: 13, name: 'Corvo Z', license: 'KA03EF4321', ratings: 5 },
].flatMap(
  (car) =>
    hostCar({ ...car, image_url: `${settings.vlApiHost}/pictures/car-${car.id % 6}.png` }) ?? [],
);

/**
 * Returns a component, not an element, because the chosen id needs a hook.
 */
const filter = (isSticky: boolean, enableDropdown: boolean) =>
  function Filter() {
    const [chosen, setChosen] = useState<Id>('11');
    return (
      <CarFilter
        carList={cars}
        selectedCarId={chosen}
        onCarChange={setChosen}
        isSticky={isSticky}
        enableDropdown={enableDropdown}
      />
    );
  };

export const carFilterSamples: Samples = {
  'On a page': filter(false, true),
  'In a header that stays': filter(true, true),
  'Without a choice': filter(false, false),
};
