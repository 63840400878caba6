/*
 * Gives the app below it one record of calls for the sheets that are drawn after it. A call goes
 * from `useModals` through the record to a ref, and from there to the sheet's own `handleShow` or
 * `handleClose`; whether a sheet is open is not known here.
 */
import { Fragment, type ReactNode, useRef, useState } from 'react';

import { CarFilterList } from '@/components/cars/car-filter-list';
import { CarListNew } from '@/components/cars/car-list-new';
import { PayModal } from '@/components/payment-sheet/pay-modal';
import { useAppSelector } from '@/core/store/hooks';

import { HomeDeliveryInfo } from './home-delivery-info';
import {
  type CarFilterRequest,
  ModalContext,
  type Modals,
  type OpenPay,
  type SheetHandle,
} from './modal-context';
import { onDemand } from './on-demand';
import { Popover, type PopoverContent } from './popover';

/**
 * Made once for the module: inside the component each render could make new component types, and
 * React would then mount the sheets again and lose their state.
 */
const Sheets = {
  CarListNew: onDemand(() => CarListNew),
  CarFilterList: onDemand(() => CarFilterList),
  Popover: onDemand(() => Popover),
  PayModal: onDemand(() => PayModal),
  HomeDeliveryInfo: onDemand(() => HomeDeliveryInfo),
};

/** Holds the app's own sheets above all that it is given; mounted once, around the app. */
export function ModalProvider({ children }: { children?: ReactNode }) {
  const carList = useRef<SheetHandle>(null);
  const carFilter = useRef<SheetHandle<[CarFilterRequest]>>(null);
  const popover = useRef<SheetHandle<PopoverContent>>(null);
  const pay = useRef<SheetHandle<OpenPay>>(null);
  const homeDeliveryInfo = useRef<SheetHandle>(null);

  const locale = useAppSelector(({ Locale }) => Locale.locale);

  // The first render makes the record and later ones keep it, so drawing the provider again
  // doesn't redraw those who read the context. The refs are read at the call, and `?.` makes it do
  // nothing while a sheet isn't mounted.
  const [modals] = useState<Modals>(() => ({
    // the listing form comes with the listings
    openListingForm: () => {},
    closeListingForm: () => {},
    openCarList: () => carList.current?.handleShow(),
    closeCarList: () => carList.current?.handleClose(),
    openCarFilter: (request) => carFilter.current?.handleShow(request),
    closeCarFilter: () => carFilter.current?.handleClose(),
    openPopover: (...content) => popover.current?.handleShow(...content),
    closePopover: () => popover.current?.handleClose(),
    openPay: (...payment) => pay.current?.handleShow(...payment),
    closePay: () => pay.current?.handleClose(),
    openHomeDeliveryInfo: () => homeDeliveryInfo.current?.handleShow(),
    closeHomeDeliveryInfo: () => homeDeliveryInfo.current?.handleClose(),
  }));

  // The children stand outside the keyed fragment: a new language leaves their state alone, while
  // the sheets are mounted afresh.
  return (
    <ModalContext value={modals}>
      {children}
      {/* texts are looked up while drawing, so a new language draws the sheets anew */}
      <Fragment key={locale}>
        {/* layer 1 is the listing form's */}
        <Sheets.CarListNew ref={carList} layer={2} />
        <Sheets.CarFilterList ref={carFilter} layer={3} />
        <Sheets.Popover ref={popover} layer={4} />
        <Sheets.PayModal ref={pay} layer={5} />
        <Sheets.HomeDeliveryInfo ref={homeDeliveryInfo} layer={6} />
      </Fragment>
    </ModalContext>
  );
}
