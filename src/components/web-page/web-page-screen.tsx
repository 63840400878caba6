/*
 * Puts a header with a close button and an optional title above a web page that takes the
 * remaining height. Closing is left to the parent, addresses are passed up to it, and messages
 * from the page become analytics events.
 */
import { StyleSheet, Text, View } from 'react-native';

import { IconButton } from '@/components/base/icon-button';
import { useInsets } from '@/components/screen/use-insets';
import { track } from '@/core/analytics/analytics';
import { fonts } from '@/theme/fonts';
import { theme } from '@/theme/theme';
import { translate } from '@/translations/translate';

import { WebPage } from './web-page';

interface Props {
  /**
   * Handed on without a method, so WebPage offers a retry when loading fails.
   */
  url: string;
  /**
   * Also names the page for screen readers; when empty, no heading is drawn and a general label
   * takes its place.
   */
  title?: string;
  /**
   * Called without the press event.
   */
  onClose: () => void;
  /** An address was reached. */
  onAddress?: (address: string) => void;
}

/** A screen of one web page under a close control. What the page tells goes to analytics. */
export function WebPageScreen({ url, title = '', onClose, onAddress }: Props) {
  // The padding belongs to the screen, so the strip above the white header has the title bar's
  // colour.
  const { top, bottom } = useInsets();
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <View style={styles.header}>
        <IconButton
          icon="close"
          size={25}
          label={translate('common', 'close')}
          onPress={() => onClose()}
        />
        {title ? (
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
        ) : null}
      </View>
      <WebPage
        source={{ url }}
        label={title || translate('own', 'web-page')}
        onAddress={onAddress}
        onMessage={(activity) => void track('link_clicked', { activity })}
      />
    </View>
  );
}

/**
 * A minimum height lets a long title wrap and make the header taller.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme['color-background-titlebar'] },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 50,
    paddingHorizontal: 4,
    backgroundColor: theme['color-background-white'],
  },
  title: { ...fonts.semiBold, flex: 1, fontSize: 20, color: theme['color-text-default'] },
});
