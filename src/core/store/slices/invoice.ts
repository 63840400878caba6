import { namesFor, resourceTransitions, type Keyed, type KeyedStatus } from '../resource';
import { sliceReducer } from '../slice';

export type InvoiceState = KeyedStatus & Keyed<'items', Record<string, any>[]>;

/** Invoices per car. The invoice page's actions carry no car: those are `NewInvoice`'s. */
export const invoiceReducer = sliceReducer<InvoiceState>(
  {},
  resourceTransitions({
    type: 'INVOICE',
    names: ({ carId }) => namesFor(carId),
    receive: (_, { carId, items }) => ({ [`items${carId}`]: items }),
  }),
);
