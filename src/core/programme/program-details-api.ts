/*
 * Fetches a car's programme details with the session token, and replaces `data` with the list read
 * from it, keeping the answer's other fields.
 */
import { apiEndpoints } from '@/core/api/endpoints';
import { anyRecord, list, type Id } from '@/core/api/read';
import { send } from '@/core/api/send';

export const programDetailsApi = {
  async Get(carId: Id) {
    const url = apiEndpoints.GET_PROGRAM_DETAILS;
    const answer = await send({ url, path: { carId }, token: 'auth-token' });
    return { ...answer, data: list(anyRecord, 'title')(answer.data) };
  },
};
