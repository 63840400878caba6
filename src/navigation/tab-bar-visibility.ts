import type { RouteName } from './routes/params';

interface OpenRoute {
  name: string;
  /** A stack that has just been drawn is known by what it was opened with. */
  params?: { screen?: string };
  state?: { index?: number; routes: readonly OpenRoute[] };
}

/** The screens of a tab over which the tab bar shows; a tab without an entry always has it. */
const shownOver: Record<string, readonly RouteName[]> = {
  BookingStack: ['BookingsScreen'],
  InvoiceStack: ['InvoiceScreen', 'NewInvoiceScreen'],
  CarControlsStack: ['CarControls', 'UploadedImages', 'SafetyDevicesScreen', 'CarRatingsScreen'],
  AccountStack: ['AccountScreen'],
};

/** Over these the account's tab bar stays as it was over the screen below. */
const unchangedOver: readonly string[] = [
  'CarSelectionScreenAccount',
  'CarRatingsScreen',
  'Feedback',
  'AnalyticsStack',
];

export function showsTabBar({ name, params, state }: OpenRoute): boolean {
  const screens = shownOver[name] as readonly string[] | undefined;
  const open = state?.routes.map((route) => route.name) ?? [params?.screen ?? ''];
  const decides = open.findLast(
    (route) => name !== 'AccountStack' || !unchangedOver.includes(route),
  );
  return !screens || !decides || screens.includes(decides);
}
