/*
 * Samples of `Button` and `SharedButton` in their looks and states, with long labels, icons and
 * free content among them. They are plain renders, except for one that keeps state to show the way
 * into loading and back.
 */
import { useState } from 'react';
import { Text } from 'react-native';

import { Icon } from '@/components/icon/icon';
import { longText, type Samples } from '@/components/samples';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

import { Button, SharedButton } from './button';

export const buttonSamples: Samples = {
  Primary: () => <Button title="Continue" look="primary" />,
  Secondary: () => <Button title="Change" look="secondary" />,
  Default: () => <Button title="Not now" look="default" />,
  // `disabled` swaps the primary look for the inactive one.
  Disabled: () => <Button title="Continue" look="primary" disabled />,
  'Press to send': function Sending() {
    const [loading, setLoading] = useState(false);
    // Stands in for a request that takes two seconds. The button takes no presses while `loading`
    // is set, so a second timer can't start before the first has ended.
    const send = () => {
      setLoading(true);
      setTimeout(() => setLoading(false), 2000);
    };
    return <Button title="Send" loading={loading} onPress={send} look="primary" />;
  },
  'Busy, on white': () => <Button title="Change" loading look="secondary" />,
  'Long label': () => <Button title={longText} look="primary" />,
  // A link keeps its look even when disabled.
  Link: () => <Button title="Forgot password?" look="link" />,
  'With icons': () => (
    <Button
      title="Your earnings"
      left={<Icon name="check" color={theme['color-icon-primary']} />}
      right={<Icon name="chevron-right" />}
      textStyle={[typography.body2Default, { flex: 1, marginHorizontal: 8 }]}
    />
  ),
  'SharedButton, with an icon': () => (
    <SharedButton title="12 Park Street, Cairo" right={<Icon name="chevron-right" />} />
  ),
  'With content': () => (
    <Button>
      <Text style={typography.body2Default}>Any content can be pressed</Text>
    </Button>
  ),
};
