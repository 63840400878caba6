/*
 * Draws one action of a carousel card: the type 'button' becomes a primary button, any other type
 * a text link. It decides looks alone; what a press does is up to the `onPress` that the carousel
 * passes in.
 */
import { StyleSheet } from 'react-native';

import { Button } from '@/components/base/button';
import { Icon } from '@/components/icon/icon';
import type { ActionCarouselAction } from '@/core/home/card-types';
import { typography } from '@/theme/typography';

interface Props {
  action: ActionCarouselAction;
  onPress: () => void;
}

/** The button or the link at the foot of a card. A link that leads nowhere puts the card away. */
export function CardAction({ action, onPress }: Props) {
  // One colour serves both the link's text and its icon, and is white when the card gives none.
  const { type, text, text_color: color = 'white', app_page } = action;
  if (type === 'button') {
    return (
      <Button
        title={text}
        onPress={onPress}
        look="primary"
        style={styles.button}
        textStyle={styles.buttonText}
      />
    );
  }
  const isSmall = type === 'cta-text-v2';
  // With page '40' a 'cta-text' gets an arrow and no underline; without a page it gets the
  // underline and no arrow. A 'cta-text-v2' is underlined in both cases.
  const underlined = (isSmall || !app_page) && styles.underlined;
  return (
    <Button
      title={text}
      onPress={onPress}
      right={
        app_page ? (
          <Icon name={isSmall ? 'chevron-right' : 'arrow-right'} size={18} color={color} />
        ) : undefined
      }
      style={styles.link}
      textStyle={[
        typography[isSmall ? 'overlineInverse' : 'button2Inverse'],
        underlined,
        { color },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  button: { width: '55%', minHeight: 44, padding: 10, marginHorizontal: 0, borderRadius: 8 },
  buttonText: { fontSize: 14 },
  link: { alignSelf: 'flex-start', gap: 4 },
  underlined: { textDecorationLine: 'underline' },
});
