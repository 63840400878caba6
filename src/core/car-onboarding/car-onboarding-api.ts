import { apiEndpoints } from '@/core/api/endpoints';
import { send } from '@/core/api/send';

/** A form that the server describes page by page. */
export interface CarForm {
  form_fields: { fields: Record<string, any>[] }[];
  /** Goes back to the server with every page. */
  alliance_pelio_lead_id?: string | number;
}

export const GetCarForm = (query: { stage: 'onboarding' | 'multicar' }) =>
  send<{ data: CarForm }>({ url: apiEndpoints.GET_CAR_FORM, query });
