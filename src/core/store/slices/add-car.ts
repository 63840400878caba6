import { sliceReducer } from '../slice';

export interface AddCarState {
  /** Route names of the add-car form's pages. */
  formsList: string[];
  /** Goes back to the server with every page of the form. */
  alliance_pelio_lead_id?: number | string;
  form_fields?: Record<string, any>[];
  /** Opens the form at once, without the details page before it. Not the `App` slice's switches. */
  ab_test?: unknown;
}

export const addCarReducer = sliceReducer<AddCarState>(
  { formsList: [] },
  {
    // a field that the payload lacks is forgotten
    MODIFY: (_, { payload }) => ({
      formsList: payload.formsList,
      alliance_pelio_lead_id: payload.alliance_pelio_lead_id,
      form_fields: payload.form_fields,
      ab_test: payload.ab_test,
    }),
  },
);
