/*
 * Joins the slices into the store's one reducer and settles which of them start again when the
 * host changes. FORGET_HOST restarts each host slice from its initial state, while the device
 * slices get the action together with their present state. rootReducer sees each action first:
 * when it brings a user other than the one held, it sends FORGET_HOST through all slices before
 * the action itself.
 */
import { combineReducers, type Reducer } from '@reduxjs/toolkit';

import { FORGET_HOST, type AppAction } from './slice';
import { addCarReducer } from './slices/add-car';
import { addressReducer } from './slices/address';
import { appReducer } from './slices/app';
import { bankDetailsReducer } from './slices/bank-details';
import { bookingDetailsReducer } from './slices/booking-details';
import { calendarReducer } from './slices/calendar';
import { carReducer } from './slices/car';
import { faqsReducer } from './slices/faqs';
import { homeReducer } from './slices/home';
import { imagesUploadReducer } from './slices/images-upload';
import { invoiceReducer } from './slices/invoice';
import { kleReducer } from './slices/kle';
import { listingReducer } from './slices/listing';
import { listingControlsReducer } from './slices/listing-controls';
import { bookingReducer, downtimeReducer, timelineReducer } from './slices/listing-events';
import { listingFormReducer } from './slices/listing-form';
import { listingLocationsReducer } from './slices/listing-locations';
import { i18nReducer } from './slices/locale';
import { newBookingReducer } from './slices/new-booking';
import { newInvoiceReducer } from './slices/new-invoice';
import { programDetailsReducer } from './slices/program-details';
import { referralReducer } from './slices/referral';
import { suggestionReducer } from './slices/suggestion';
import { userReducer } from './slices/user';
import { userLocaleReducer } from './slices/user-locale';
import { whatsappReferralReducer } from './slices/whatsapp-referral';

/** The signed-in host's data: back to its start when he is forgotten. */
const hostReducers = {
  AddCar: addCarReducer,
  Address: addressReducer,
  BankDetails: bankDetailsReducer,
  Booking: bookingReducer,
  BookingDetails: bookingDetailsReducer,
  Calendar: calendarReducer,
  Car: carReducer,
  Downtime: downtimeReducer,
  Faqs: faqsReducer,
  Home: homeReducer,
  ImagesUpload: imagesUploadReducer,
  Invoice: invoiceReducer,
  Kle: kleReducer,
  Listing: listingReducer,
  ListingControls: listingControlsReducer,
  ListingForm: listingFormReducer,
  ListingLocations: listingLocationsReducer,
  NewBooking: newBookingReducer,
  NewBookingDetails: bookingDetailsReducer,
  NewInvoice: newInvoiceReducer,
  ProgramDetails: programDetailsReducer,
  Referral: referralReducer,
  Suggestion: suggestionReducer,
  Timeline: timelineReducer,
  User: userReducer,
  WhatsappReferral: whatsappReferralReducer,
};

/** What stays with the device. The slices drop a host's part of themselves on their own. */
const deviceReducers = {
  App: appReducer,
  Locale: i18nReducer,
  UserLocale: userLocaleReducer,
};

/**
 * An undefined state makes the inner reducer take its initial one, so a slice under this wrapper
 * needs no FORGET_HOST entry of its own. Other actions pass through with the state untouched.
 */
const forgetful =
  <State>(reducer: Reducer<State, AppAction>): Reducer<State, AppAction> =>
  (state, action) =>
    reducer(action.type === FORGET_HOST ? undefined : state, action);

/**
 * A new slice that holds a host's data belongs in hostReducers; in deviceReducers it would outlive
 * him unless it handles FORGET_HOST itself. The cast is needed because Object.fromEntries loses
 * the slice names that the State type is built from.
 */
const allSlices = combineReducers({
  ...(Object.fromEntries(
    Object.entries(hostReducers).map(([name, reducer]) => [
      name,
      forgetful(reducer as Reducer<any, AppAction>),
    ]),
  ) as typeof hostReducers),
  ...deviceReducers,
});

type State = ReturnType<typeof allSlices>;

/** From no user to one is a cold start or a sign-in, not a change. */
function isAnotherHost(state: State, { type, info }: AppAction) {
  // Read on every action that meets an existing state, before the type is looked at, so the User
  // slice must hold an info object at all times, also when nobody is signed in.
  const held = state.User.info.user_id;
  // The ids are compared as text because they come as number or string: 1 and '1' are the same
  // host, 1 and 5 are not. An answer without a user_id changes nobody.
  return type === 'USER_RECEIVE' && held && info?.user_id && String(info.user_id) !== String(held);
}

export function rootReducer(state: State | undefined, action: AppAction): State {
  // The order matters: with user 1 held and user 5 arriving, the old cars and bookings go first,
  // and the action then writes user 5 into the emptied state. The other way round, the reset would
  // wipe the new user too. When the store is created there is no state yet, and nothing to forget.
  const before =
    state && isAnotherHost(state, action) ? allSlices(state, { type: FORGET_HOST }) : state;
  return allSlices(before, action);
}
