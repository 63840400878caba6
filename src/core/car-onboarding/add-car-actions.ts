import type { AddCarState } from '@/core/store/slices/add-car';

/** Replaces the add-car form whole: a field that isn't given becomes empty. */
export const setFormsList = ({
  formsList,
  alliance_pelio_lead_id,
  form_fields,
  ab_test,
}: AddCarState) => ({
  type: 'MODIFY',
  payload: { formsList, alliance_pelio_lead_id, form_fields, ab_test },
});
