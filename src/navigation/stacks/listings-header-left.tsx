import { BackButton } from '@/components/header/back-button';
import { MenuButton } from '@/components/header/menu-button';
import { showsNewScreen } from '@/core/home/selectors';
import { useAppSelector } from '@/core/store/hooks';

/** As a tab the listings open the drawer; beside the tabs they lead back to them. */
export const ListingsHeaderLeft = () =>
  useAppSelector(showsNewScreen) ? <BackButton /> : <MenuButton testID="header-listings-menu" />;
