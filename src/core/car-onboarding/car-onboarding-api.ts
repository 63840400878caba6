import { apiEndpoints } from '@/core/api/endpoints';
import { send, serverAddress } from '@/core/api/send';
import { tenantSettings } from '@/core/config/tenant-settings';
import { getLangCodeFromLocale } from '@/core/locale/language';
import { GetVlAuthToken } from '@/core/session/token';
import { currentLocale } from '@/translations/translate';

/** A form that the server describes page by page. */
export interface CarForm {
  form_fields: { fields: Record<string, any>[] }[];
  /** Goes back to the server with every page. */
  alliance_pelio_lead_id?: string | number;
}

export const GetCarForm = (query: { stage: 'onboarding' | 'multicar' }) =>
  send<{ data: CarForm }>({ url: apiEndpoints.GET_CAR_FORM, query });

/** What a field of a form asks of the server; `status` 200 accepts its value. */
export const PostActionCall = (path: string, query: Record<string, unknown>) =>
  send({
    method: 'POST',
    url: serverAddress(tenantSettings.SERVICE_API_HOST, path),
    query,
    accept: 'open',
  });

export interface Enrolment {
  /** 1 when the car that was described before signing in is now the host's. */
  status?: number;
  data?: { details?: { car_license?: string } };
}

/** Enrols the car that a host has described before he signed in. */
export const CreateQelV2 = (body: { phone?: string; email?: string }) =>
  send<Enrolment & { [field: string]: unknown }>({
    method: 'POST',
    url: apiEndpoints.CREATE_QEL_V2,
    body,
    token: 'auth_token',
    accept: 'open',
  });

/** The newer form, which a host without an account can fill in, too. */
export const GetExpCarForm = async (query: { stage?: 'onboarding' } = {}) =>
  send<{ data?: CarForm }>({
    url: apiEndpoints.GET_EXP_CAR_FORM,
    query: {
      ...query,
      locale: getLangCodeFromLocale(currentLocale),
      auth_token: await GetVlAuthToken(),
    },
    accept: 'open',
  });

/** Sends a page of the form; a licence plate alone begins a new one. */
export const PostCarData = (query: { stage?: string }, body: object) =>
  send<{ data?: { form?: CarForm } }>({
    method: 'POST',
    url: apiEndpoints.POST_CAR_DATA,
    query,
    body,
    accept: 'open',
  });
