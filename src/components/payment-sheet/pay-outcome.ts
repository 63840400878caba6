/** What a payment flow says at the address on which it ends. */
interface PayOutcome {
  status: 'SUCCESS' | 'FAILURE' | 'PENDING';
  title: string;
  message: string;
}

const PAYMENT_SUCCESS_REGEX = /(.*)\/payments\?(.*)payment_status=SUCCESS(.*)/;
const PAYMENT_FAILURE_REGEX = /(.*)\/payments\?(.*)payment_status=FAILURE(.*)/;
const PAYMENT_PENDING_REGEX = /(.*)\/payments\?(.*)payment_status=PENDING(.*)/;

const patterns = [
  ['SUCCESS', PAYMENT_SUCCESS_REGEX],
  ['FAILURE', PAYMENT_FAILURE_REGEX],
  ['PENDING', PAYMENT_PENDING_REGEX],
] as const;

/** The two texts for the host; none when the address can't be decoded. */
function textsOf(address: string) {
  let query: string | undefined;
  try {
    query = decodeURI(address).split('?')[1];
  } catch {
    query = undefined;
  }
  const fields = new Map(query?.split('&').map((piece) => piece.split('=') as [string, string]));
  return { title: fields.get('title') ?? '', message: fields.get('message') ?? '' };
}

/** Nothing for the pages on the way to the result. */
export function payOutcome(address: string): PayOutcome | undefined {
  const status = patterns.find(([, pattern]) => pattern.test(address))?.[0];
  return status && { status, ...textsOf(address) };
}
