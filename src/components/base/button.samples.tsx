import { useState } from 'react';
import { Text } from 'react-native';

import { Icon } from '@/components/icon/icon';
import { longText, type Samples } from '@/components/samples';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

import { Button, SharedButton } from './button';
import { buttonStyles } from './button-styles';

const { primaryBtn, primaryBtnText, secondaryBtn, secondaryBtnText } = buttonStyles;
const { defaultBtn, defaultBtnText, inactiveBtn, inactiveBtnText } = buttonStyles;

export const buttonSamples: Samples = {
  Primary: () => <Button title="Continue" style={primaryBtn} textStyle={primaryBtnText} />,
  Secondary: () => <Button title="Change" style={secondaryBtn} textStyle={secondaryBtnText} />,
  Default: () => <Button title="Not now" style={defaultBtn} textStyle={defaultBtnText} />,
  Inactive: () => (
    <Button title="Continue" disabled style={inactiveBtn} textStyle={inactiveBtnText} />
  ),
  'Press to send': function Sending() {
    const [loading, setLoading] = useState(false);
    const send = () => {
      setLoading(true);
      setTimeout(() => setLoading(false), 2000);
    };
    return (
      <Button
        title="Send"
        loading={loading}
        onPress={send}
        style={primaryBtn}
        textStyle={primaryBtnText}
      />
    );
  },
  'Busy, on white': () => (
    <Button title="Change" loading style={secondaryBtn} textStyle={secondaryBtnText} />
  ),
  'Long label': () => <Button title={longText} style={primaryBtn} textStyle={primaryBtnText} />,
  'Text only': () => (
    <Button title="Forgot password?" textStyle={typography.button2TintedPrimary} />
  ),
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
