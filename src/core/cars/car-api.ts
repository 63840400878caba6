/*
 * Gathers the requests about a host's cars: the list, the ratings, and keyless entry. The list and
 * the ratings pass through readers, while the keyless-entry answers are returned as they come.
 */
import { apiEndpoints } from '@/core/api/endpoints';
import { list, type Id } from '@/core/api/read';
import { send } from '@/core/api/send';
import { GetVlAuthToken } from '@/core/session/token';

import { carListHeading, carRatings, hostCar } from './types';

interface RemoteCommand {
  check?: string | number | boolean;
  association_id?: Id;
  type?: string;
  command?: string;
}

export const carApi = {
  // The fields that were read replace the raw ones because they follow the spread. An unreadable
  // heading becomes an empty object, so callers can look into it without a check.
  async GetList(language: string) {
    const answer = await send({ url: apiEndpoints.GET_CAR_LIST, query: { locale: language } });
    return {
      ...answer,
      cars: list(hostCar, 'id')(answer.cars),
      heading: carListHeading(answer.heading) ?? {},
    };
  },

  getCarRatings: async (carId: Id) =>
    carRatings(
      await send({ url: apiEndpoints.GET_CAR_RATINGS, path: { carId }, token: 'auth-token' }),
    ),

  /** A car's keyless-entry data. */
  getKLE: (carId: Id) => send({ url: apiEndpoints.GET_KLE, path: { carId } }),

  /** Sends a command to a car with keyless entry. */
  remoteAccess: async ({ check, association_id, type, command }: RemoteCommand) =>
    send({
      method: 'POST',
      url: apiEndpoints.KLE_REMOTE_ACCESS,
      query: { check, association_id, type, command, auth_token: await GetVlAuthToken() },
    }),
};
