/*
 * Reads two outcome flags and the kind of number from the Home state and shows either a passing
 * bar for success or a modal for failure. Both end the same way, by dispatching the action that
 * hides the alert. The bar does so by itself after five seconds, the modal when its button is
 * pressed.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ActionModal } from '@/components/action-modal/action-modal';
import { Button } from '@/components/base/button';
import { picture } from '@/components/pictures/picture';
import { Reveal } from '@/components/reveal/reveal';
import { hideSupportNumberAlert } from '@/core/home/home-actions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

const Tick = picture('circleOk', 24);

/** How the attempt to give guests a number has ended. */
export function SupportNumberAlert() {
  const dispatch = useAppDispatch();
  const { showSupportNumberSuccess, showSupportNumberError, isSupportNumberPrimary } =
    useAppSelector(({ Home }) => Home);
  // A new function at every render, which matters to the timer in SuccessAlert.
  const onCloseAlert = () => void dispatch(hideSupportNumberAlert());
  // The bar is mounted only while success is set, so each showing starts its own timer. The modal
  // stays mounted and is switched by isVisible. Should both flags be set, success wins.
  return (
    <>
      {showSupportNumberSuccess && (
        <SuccessAlert isPrimary={isSupportNumberPrimary} onCloseAlert={onCloseAlert} />
      )}
      <ErrorAlert
        isVisible={showSupportNumberError && !showSupportNumberSuccess}
        isPrimary={isSupportNumberPrimary}
        onCloseAlert={onCloseAlert}
      />
    </>
  );
}

interface Props {
  /** The number is the host's registered one. */
  isPrimary: boolean;
  onCloseAlert: () => void;
}

function SuccessAlert({ isPrimary, onCloseAlert }: Props) {
  // Lets the timer call the latest onCloseAlert without naming it as a dependency. As a dependency
  // it would restart the five seconds whenever the parent renders.
  const close = useEffectEvent(onCloseAlert);
  useEffect(() => {
    const timer = setTimeout(() => close(), 5000);
    // If the bar goes away early, the timer must go too, or it would dispatch a hide later and
    // could close a newer alert.
    return () => clearTimeout(timer);
  }, []);
  return (
    <Reveal shown entrance="fade" style={styles.place}>
      <View role="alert" style={styles.bar}>
        <Tick />
        <Text style={[typography.captionInverse, styles.text]}>
          {isPrimary
            ? 'Registered number has been successfully added as your guest support number!'
            : 'The number you provided is successfully verified & updated for guest support!'}
        </Text>
      </View>
    </Reveal>
  );
}

/**
 * The button only hides the alert; it doesn't repeat the request. With hideClose set and no
 * closeModal passed, that button is the one way out given here.
 */
function ErrorAlert({ isVisible, isPrimary, onCloseAlert }: Props & { isVisible: boolean }) {
  const heading = isPrimary
    ? 'Adding guest support number failed!'
    : 'The additional number verification failed!';
  return (
    <ActionModal
      isModalVisible={isVisible}
      popup_height={216}
      modalStyle={styles.failure}
      title={heading}
      titleStyle={typography.title1TintedError}
      hideClose
    >
      <Text style={[typography.body2Default, styles.reason]}>
        {isPrimary
          ? 'Adding your registered number as guest support number failed due to technical errors.'
          : 'Verification of the number that you provided failed due to technical errors.'}
      </Text>
      <Button title="TRY AGAIN" onPress={onCloseAlert} look="primary" textStyle={styles.text} />
    </ActionModal>
  );
}

/**
 * The bar floats 84 above the bottom of its container and grows with its text up to 480 wide.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', start: 16, end: 16, bottom: 84, alignItems: 'center' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    maxWidth: 480,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 12,
    backgroundColor: theme['color-background-base'],
  },
  text: { flex: 1 },
  failure: { borderTopWidth: 4, borderTopColor: theme['color-text-error'] },
  reason: { flexGrow: 1, marginBottom: 20 },
});
