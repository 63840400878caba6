import { createContext, type Ref, type ReactNode, useContext } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { Id } from '@/core/api/read';

/** What the provider opens and closes each of its sheets with. */
export interface SheetHandle<Show extends unknown[] = []> {
  handleShow: (...args: Show) => void;
  handleClose: () => void;
}

export interface SheetRef<Show extends unknown[] = []> {
  ref: Ref<SheetHandle<Show>>;
  /** Of two open sheets the one on the higher layer lies in front. */
  layer: number;
}

export interface CarFilterRequest {
  /** The cars that are ticked at the start. */
  earningCarIds?: Id[];
  /** Runs with the whole list after every change. */
  handleChange: (carIds: Id[]) => void;
}

export interface PopoverOptions {
  /** Leaves the screen below undimmed. */
  transparent?: boolean;
  /** Places the box in the window. */
  style?: StyleProp<ViewStyle>;
}

export type OpenPay = [
  /** Where the payment begins; without it nothing is shown. */
  paymentURI?: string,
  onSuccess?: () => void,
  /** Also hears of a payment that isn't decided yet. */
  onFailure?: (title: string, message: string) => void,
];

/** The sheets that any screen opens by a call, above everything else. The record never changes. */
export interface Modals {
  /** For a new listing without one; the callback runs after a close without a reason. */
  openListingForm: (listing?: object, onClose?: () => void) => void;
  closeListingForm: (reason?: string) => void;
  openCarList: () => void;
  closeCarList: () => void;
  openCarFilter: (request: CarFilterRequest) => void;
  closeCarFilter: () => void;
  openPopover: (content: ReactNode, options: PopoverOptions) => void;
  closePopover: () => void;
  openPay: (...payment: OpenPay) => void;
  /** Neither callback runs. */
  closePay: () => void;
  openHomeDeliveryInfo: () => void;
  closeHomeDeliveryInfo: () => void;
}

export const ModalContext = createContext<Modals | null>(null);

export function useModals(): Modals {
  const modals = useContext(ModalContext);
  if (!modals) throw new Error('There is no ModalProvider around this component');
  return modals;
}
