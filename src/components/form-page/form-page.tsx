import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { Button } from '@/components/base/button';
import { BackArrow } from '@/components/header/back-arrow';
import { ScreenWrapper } from '@/components/screen/screen-wrapper';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

interface Props {
  title: string;
  subtitle?: ReactNode;
  /** Where the navigator shows none: usually a `BackBar`. */
  header?: ReactNode;
  /** Something is being sent: the fields stay as they are, the button waits. */
  loading?: boolean;
  /** The one thing to do here; without it the page offers a choice. */
  button?: {
    title: string;
    onPress: () => void;
    disabled?: boolean;
    /** Looks disabled, yet answers a press by telling what is missing. */
    looksDisabled?: boolean;
    testID?: string;
  };
  children: ReactNode;
  /** Other ways on. */
  links?: ReactNode;
}

/** The way back, for pages without a header of the navigator. */
export const BackBar = ({ onPress }: { onPress?: () => void }) => (
  <View style={styles.header}>
    <BackArrow onPress={onPress} />
  </View>
);

/** From here on the button stands under the form: at the foot of a large window it would be far away. */
const wideWindow = 700;

/** A page with a form: what it asks, the fields, and one button within a thumb's reach. */
export function FormPage({ title, subtitle, header, loading, button, children, links }: Props) {
  const isWide = useWindowDimensions().width >= wideWindow;
  return (
    <ScreenWrapper loading={loading} hasOwnWheel={Boolean(button)}>
      {header}
      <ScrollView
        style={isWide ? styles.short : styles.full}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
      >
        <Text role="heading" style={typography.title1DefaultNew}>
          {title}
        </Text>
        {typeof subtitle === 'string' ? (
          <Text style={typography.body2Secondary}>{subtitle}</Text>
        ) : (
          subtitle
        )}
        <View style={styles.fields}>{children}</View>
        {!isWide && links}
      </ScrollView>
      {button && (
        <View style={[styles.foot, !isWide && styles.bar]}>
          <Button
            title={button.title}
            onPress={button.onPress}
            disabled={button.disabled}
            loading={loading}
            testID={button.testID}
            look={button.looksDisabled ? 'inactive' : 'primary'}
          />
        </View>
      )}
      {isWide && links && <View style={styles.foot}>{links}</View>}
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  header: { minHeight: 56, justifyContent: 'center', alignItems: 'flex-start' },
  full: { flex: 1 },
  short: { flexGrow: 0 },
  content: { paddingHorizontal: 20, paddingTop: 8, paddingBottom: 16, gap: 8 },
  fields: { marginTop: 16, gap: 8 },
  foot: { paddingHorizontal: 20, paddingVertical: 12 },
  /** Shows that the page goes on behind it. */
  bar: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: theme['color-border'] },
});
