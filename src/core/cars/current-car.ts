import { sameId } from '@/core/api/read';
import type { RootState } from '@/core/store/store';

/** The car that every screen is about. */
export const selectCurrentCar = ({ App, Car }: RootState) =>
  Car.items.find(({ id }) => sameId(id, App.carId));
