/*
 * Offers a button for each sample request. A press hands the request to the app's toast service
 * and draws nothing here, so ToastComponent has to be mounted for a toast to appear.
 */
import { View } from 'react-native';

import { Button } from '@/components/base/button';
import { longText, type Samples } from '@/components/samples';
import { toast } from '@/platform/toast';
import type { ToastRequest } from '@/platform/toast/types';

/**
 * The keys become the titles of the buttons.
 */
const requests: Record<string, ToastRequest> = {
  Success: { type: 'customSuccess', text1: 'Your settings are saved' },
  'Without a picture': { type: 'customSuccess', text1: 'Saved', props: { showIcon: false } },
  'An error': { type: 'customError', text1: `${longText}. ${longText}` },
};

export const toastSamples: Samples = {
  Toasts: () => (
    <View style={{ gap: 8 }}>
      {Object.entries(requests).map(([title, request]) => (
        <Button key={title} title={title} onPress={() => toast.show(request)} look="default" />
      ))}
    </View>
  ),
};
