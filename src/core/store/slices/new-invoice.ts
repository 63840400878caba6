/*
 * Stores pages of invoices under field names that end in the page type, so that each type's list
 * grows apart from the others.
 */
import {
  addPage,
  namesForPage,
  resourceTransitions,
  type Keyed,
  type PagedStatus,
} from '../resource';
import { sliceReducer } from '../slice';

type InvoiceRecord = Record<string, any>;

/** Kept per page type: "incentives" (weekly payouts) and "earnings" (earnings by booking). */
export type NewInvoiceState = PagedStatus &
  Keyed<'items' | 'actionItems', InvoiceRecord[]> &
  Keyed<'nextPage', number>;

export const newInvoiceReducer = sliceReducer<NewInvoiceState>(
  {},
  resourceTransitions({
    type: 'INVOICE',
    names: ({ pageType, pageNo }) => (pageType ? namesForPage(pageNo, pageType) : undefined),
    receive: (state, { pageType, pageNo, items, actionItems }) => {
      // For "earnings" the old list is read from `itemsearnings` and the joined one goes back
      // there. Action items are taken from page 1 alone.
      const list = addPage(state[`items${pageType}`], pageNo, items);
      return {
        [`items${pageType}`]: list.items,
        [`nextPage${pageType}`]: list.nextPage,
        ...(pageNo === 1 && { [`actionItems${pageType}`]: actionItems }),
      };
    },
  }),
);
