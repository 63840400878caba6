import { picture } from './picture';

/** The side drawer's icons, and those of a few tools in it. */
export const DrawerIcons = {
  ReferEarnIcon: picture('drawerReferEarn', 24),
  DownIcon: picture('drawerChevronDown', 24),
  ListingsIcon: picture('drawerListings', 24),
  LockIcon: picture('drawerLock', 24),
  UnlockIcon: picture('drawerUnlock', 24),
  NavigateToCarIcon: picture('drawerNavigateToCar', 24),
  GasStationIcon: picture('drawerFuel', 24),
  HelpSupportIcon: picture('drawerHelp', 24),
  FaqIcon: picture('drawerFaq', 24),
  PolicyIcon: picture('drawerPolicies', 24),
  ContactUsIcon: picture('drawerContact', 24),
  LogoutIcon: picture('drawerLogout', 24),
  AddAnotherCar: picture('drawerAddCar', 24),
  AddCarFeatures: picture('drawerCarFeatures', 24),
  HomeIcon: picture('home'),
  TimeBarIcon: picture('timeBar'),
};
