/*
 * Shows a card with the host's current number in its text and two ways on: a page that explains
 * the feature and the popup for changing the number. Each press is reported first and then acted
 * on through the store or the navigation. The card doesn't render the popup; it only dispatches
 * the action that asks for it.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Button } from '@/components/base/button';
import { TenantAssets } from '@/components/pictures/tenant-assets';
import { hideSupportNumberPopup, showSupportNumberPopup } from '@/core/home/home-actions';
import { reportOnHome } from '@/core/home/report';
import { useAppDispatch } from '@/core/store/hooks';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { useHostNumber } from './use-host-number';

/**
 * Both buttons report the same activity and differ only in the category.
 */
const report = (category_id: string) => reportOnHome(undefined, { category_id, activity: 'click' });

/** Asks the host for a number under which guests can reach him. */
export function SupportNumberCard() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { written } = useHostNumber();

  // Hides the popup before leaving, so that it isn't still open over the next screen or on the way
  // back.
  const knowMore = () => {
    report('support_number_know_more');
    dispatch(hideSupportNumberPopup());
    navigate('KnowMoreSupportNumberScreen');
  };
  // The popup listens to the store, so a dispatch is enough to open it from here.
  const update = () => {
    report('support_number_update');
    dispatch(showSupportNumberPopup());
  };
  // The sentence is translated in two halves because the number stands between them. Without a
  // number, `written` is empty and the filter drops it, so the halves are joined by one space, not
  // two.
  const text = (key: 'better-rating-1' | 'better-rating-2') => translate('support-number', key);
  return (
    <View style={styles.card}>
      <View style={styles.content}>
        <Text role="heading" style={[typography.title1Default, styles.heading]}>
          {translate('support-number', 'guest-speak')}
        </Text>
        <Text style={typography.body2Default}>
          {[text('better-rating-1'), written && `'${written}'`, text('better-rating-2')]
            .filter(Boolean)
            .join(' ')}
        </Text>
        <Button
          title={translate('support-number', 'know-more')}
          onPress={knowMore}
          style={styles.link}
          textStyle={typography.title2TintedPrimary}
        />
      </View>
      <Button
        title="UPDATE NUMBER"
        onPress={update}
        right={<TenantAssets.ArrowRightGreen width={20} height={20} />}
        style={styles.bar}
        textStyle={typography.title2TintedPrimary}
      />
    </View>
  );
}

/**
 * The bar's border separates it from the content above, and space-between sends its arrow to the
 * far end.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    borderRadius: 8,
    backgroundColor: theme['color-background-white'],
    boxShadow: '0px 1px 2px rgba(0, 0, 0, .06), 0px 4px 12px rgba(0, 0, 0, .07)',
  },
  content: { padding: 16, paddingBottom: 4, gap: 6 },
  heading: { fontWeight: 'bold' },
  link: { alignSelf: 'flex-start' },
  bar: {
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: theme['color-border'],
  },
});
