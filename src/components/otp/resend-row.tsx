import { StyleSheet, Text, View } from 'react-native';

import { Button } from '@/components/base/button';
import { zeroPad } from '@/components/time/remaining-time';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import type { Otp } from './use-otp';

/** How long until another code may be asked for, then the link that asks for it. */
export const ResendRow = ({ secondsLeft, resend, isSending }: Otp) => (
  <View style={styles.row}>
    {secondsLeft === undefined ? null : secondsLeft > 0 ? (
      <Text style={typography.body2Secondary}>
        {`${translate('login', 'resend-otp')} 00:${zeroPad(secondsLeft)}`}
      </Text>
    ) : (
      <Button
        look="link"
        title={translate('login', 'resend')}
        onPress={resend}
        loading={isSending}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  /** As high as the link, so that nothing moves when it comes. */
  row: { minHeight: 44, justifyContent: 'center' },
});
