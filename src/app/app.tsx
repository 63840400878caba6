import { Text, View } from 'react-native';
import { Provider } from 'react-redux';

import { tenantSettings } from '@/core/config/tenant-settings';
import { store } from '@/core/store/store';
import { layoutDirection } from '@/platform/layout-direction';
import { translate } from '@/translations/translate';

export function App() {
  return (
    <layoutDirection.Root>
      <Provider store={store}>
        <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
          <Text>{tenantSettings.PRODUCT_NAME}</Text>
          <Text>{translate('init', 'loading-car-data')}</Text>
        </View>
      </Provider>
    </layoutDirection.Root>
  );
}
