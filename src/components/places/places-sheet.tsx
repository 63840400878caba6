import { ActionModal } from '@/components/action-modal/action-modal';
import { translate } from '@/translations/translate';

import { PlacesSearch, type PlacesSearchProps } from './places-search';

interface Props extends PlacesSearchProps {
  isOpen: boolean;
  height: number;
  close: () => void;
}

/** The place search over the map that the place is for. A choice closes it. */
export const PlacesSheet = ({ isOpen, height, close, setAddress, ...search }: Props) => (
  <ActionModal
    isModalVisible={isOpen}
    closeModal={close}
    popup_height={height}
    title={translate('listing-location', 'add-location-search')}
  >
    <PlacesSearch
      {...search}
      setAddress={(place) => {
        close();
        setAddress(place);
      }}
    />
  </ActionModal>
);
