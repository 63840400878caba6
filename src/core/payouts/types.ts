import { id, number, record, text, time, type Read } from '@/core/api/read';

/** One payout of a host, as the dashboard and the earnings screens get it. */
export const payoutRecord = record({
  invoice_id: id,
  car_id: id,
  license: text,
  car_image: text,
  net_amount: number,
  /** "dd MMM yyyy - dd MMM yyyy" */
  payout_period: text,
  /** "MM/yyyy" */
  month: text,
  /** 1 pending, 2 overdue, 3 paid, 4 earned, 5 processing, 6 credited */
  payment_status: number,
  /** The transfer's state; `highlight` is a colour. */
  payment_imps_status: record({ title: text, highlight: text }),
  title: text,
  subtitle: text,
  icon_url: text,
  /** Only of a payout that is the earning of one booking. */
  booking_id: text,
  booking_details: record({ booking_start_time: time, booking_end_time: time, booking_id_key: id }),
  detailed_statement_download_links: record({
    booking_statement: text,
    consolidated_statement: text,
  }),
  listing_details: record({
    tenure: record({ total: id, unit: text, weekdays: id, weekends: id }),
    bookings: record({ total: id }),
    distance: record({ total: id, unit: text }),
  }),
});
export type PayoutRecord = Read<typeof payoutRecord>;
