/*
 * Draws the urgent messages of the home screen as rows, each with a link and, if the server asks
 * for it, a close button. Whether they show depends on two things: the section has items, and the
 * store's flag has not hidden them. Showing, following and closing are all reported under one
 * activity and told apart by type. The flag is shared by the rows, so there is no closing of a
 * single message.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { IconButton } from '@/components/base/icon-button';
import { track } from '@/core/analytics/analytics';
import { hideTopInfoBannerAction } from '@/core/home/home-actions';
import type { HomeSections, InfoBanner } from '@/core/home/types';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { handleNavigationChange } from '@/navigation/routes/page-codes';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

interface Props {
  sectionData?: HomeSections['info_banner'];
}

const report = (type: string) =>
  void track('link_clicked', { activity: 'top_info_banner', type, screenName: 'HomeScreen' });

/** What can't wait, above everything else. One close puts all of it away until the next start. */
export function TopInfoBanner({ sectionData }: Props) {
  // The defaults cover a missing section and a missing list alike, so the length can be read below
  // without a check.
  const { items = [] } = sectionData ?? {};
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const isHidden = useAppSelector(({ Home }) => Home.hideTopInfoBanner);
  const isShown = !isHidden && items.length > 0;
  // Depends on the yes or no alone, so "visible" is sent when the banner appears, not per row:
  // going from two items to three sends nothing new.
  useEffect(() => {
    if (isShown) report('visible');
  }, [isShown]);
  // Must stay below the hooks, since React needs the same hooks in the same order on each render.
  if (!isShown) return null;

  function follow({ cta }: InfoBanner) {
    report('cta_click');
    // A message without a page still reports the press, but leads nowhere.
    if (cta?.app_page) handleNavigationChange(navigate, cta.app_page);
  }
  function close() {
    report('close_click');
    dispatch(hideTopInfoBannerAction());
  }
  return (
    <View>
      {items.map((item, index) => (
        <View key={index} style={styles.row}>
          <TouchableOpacity
            accessibilityRole="button"
            activeOpacity={0.6}
            onPress={() => follow(item)}
            style={styles.message}
          >
            <Image source={{ uri: item.icon }} style={styles.icon} resizeMode="contain" />
            <Text style={[typography.captionDefault, styles.text]}>
              {item.title} <Text style={styles.link}>{item.cta?.title}</Text>
            </Text>
          </TouchableOpacity>
          {item.show_close && (
            <IconButton
              icon="close"
              size={16}
              color={theme['color-text-error']}
              label={translate('common', 'close')}
              onPress={close}
            />
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * The one-point margin under a row leaves a thin gap between neighbouring messages.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 1,
    backgroundColor: theme['color-background-section-error'],
  },
  message: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 44,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  icon: { width: 16, height: 16 },
  text: { flex: 1, color: theme['color-text-error'], letterSpacing: 0.1 },
  link: { fontWeight: '600', textDecorationLine: 'underline', textTransform: 'capitalize' },
});
