import { BackButton } from '@/components/header/back-button';
import { MenuButton } from '@/components/header/menu-button';
import { useAppSelector } from '@/core/store/hooks';

import { showsNewScreen } from '../shows-new-screen';

/** As a tab the listings open the drawer; beside the tabs they lead back to them. */
export const ListingsHeaderLeft = () =>
  useAppSelector(showsNewScreen) ? <BackButton /> : <MenuButton testID="header-listings-menu" />;
