import { apiEndpoints } from '@/core/api/endpoints';
import { list, number, record, text, type Id, type Read } from '@/core/api/read';
import { send } from '@/core/api/send';

const homeEarnings = record({
  heading: text,
  items: list(record({ main_title: number, currency: text }), 'main_title'),
});
export type HomeEarnings = Partial<Read<typeof homeEarnings>>;

/** With the flag the answer is about one car, without it about all of the host's. */
export async function GetHomeEarnings(
  carId?: Id | null,
  exp_flag?: boolean,
  period: { start_date?: string; end_date?: string; chart_frequency?: string } = {},
): Promise<HomeEarnings> {
  const body = await send({
    url: `${apiEndpoints.PERFORMANCE_DASHBOARD_DATA}/home_earnings`,
    query: { exp_flag, ...period, ...(exp_flag && { car_id: carId }) },
    accept: 'open',
  });
  return homeEarnings(body) ?? {};
}
