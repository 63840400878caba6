/*
 * Explains why guests should get a number and leads on to the screen where one is added. The
 * host's own number and a different one go through the same function and differ only in the phone
 * that is passed. Visibility comes from the parent, while closing goes through the store, so the
 * parent has to follow that state.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ActionModal } from '@/components/action-modal/action-modal';
import { Button } from '@/components/base/button';
import { TenantAssets } from '@/components/pictures/tenant-assets';
import { hideSupportNumberPopup } from '@/core/home/home-actions';
import { useAppDispatch } from '@/core/store/hooks';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

import { useHostNumber } from './use-host-number';

const heading = 'Your Guest Wants To Speak To You!';

/** Offers to give guests a number: the host's own, or another. */
export function SupportNumberPopup({ isVisible }: { isVisible: boolean }) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  // `written` is for display, with a non-breaking space and isolation marks; `phone` is the plain
  // value to hand on.
  const { phone, prefix, written } = useHostNumber();

  const close = () => void dispatch(hideSupportNumberPopup());
  // Closes first, so the modal doesn't stay over the screen that opens. The country prefix is
  // passed in both cases: the host's own number arrives with it, and a different number starts
  // from an empty phone with the same prefix.
  const addNumber = (number: string) => {
    close();
    navigate('AddSupportNumberScreen', { countryCode: prefix, phone: number });
  };
  // Leaves by the same order, close and then navigate, but needs no parameters.
  const knowMore = () => {
    close();
    navigate('KnowMoreSupportNumberScreen');
  };
  // Taken out under capitalised names so that they can be written as JSX tags.
  const { PhoneIcon, AddIcon } = TenantAssets;
  return (
    <ActionModal
      isModalVisible={isVisible}
      closeModal={close}
      popup_height={330}
      modalStyle={styles.sheet}
      title={heading}
      titleStyle={[typography.title1Default, styles.heading]}
    >
      <View style={styles.content}>
        <Text style={typography.body2Default}>
          Get better ratings by talking to your Guests directly & helping them solve their queries.
          We will ensure 100% privacy
        </Text>
        <Button
          title="Know More"
          onPress={knowMore}
          style={styles.link}
          textStyle={typography.title2TintedPrimary}
        />
        <Button
          title={`Use my number ${written}`}
          onPress={() => addNumber(phone)}
          left={<PhoneIcon width={20} height={20} />}
          style={styles.row}
          textStyle={[typography.body2Default, styles.label]}
        />
        <Button
          title="Add a different number"
          onPress={() => addNumber('')}
          left={<AddIcon width={20} height={20} />}
          style={styles.row}
          textStyle={[typography.body2Default, styles.label]}
        />
      </View>
    </ActionModal>
  );
}

/**
 * The label takes the width beside the icon, so a long number wraps inside the row.
 */
const styles = StyleSheet.create({
  sheet: { borderTopWidth: 4, borderTopColor: theme['color-text-success'] },
  content: { gap: 8 },
  heading: { fontWeight: 'bold' },
  link: { alignSelf: 'flex-start' },
  row: {
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme['color-border'],
  },
  label: { flex: 1 },
});
