import { ActionModal } from '@/components/action-modal/action-modal';
import { WebPage } from '@/components/web-page/web-page';
import { settings } from '@/core/config/settings';
import { translate } from '@/translations/translate';

interface Props {
  isShown: boolean;
  /** Gets what proves to the server that a person has passed the challenge. */
  onReceiveToken: (token: string) => void;
  onClose: () => void;
}

/**
 * The operator's captcha page shows its provider's challenge, and posts the token as its only message.
 * So the app needs no kit of the provider's, and hosts meet the same challenge everywhere.
 */
export const RecaptchaWrapper = ({ isShown, onReceiveToken, onClose }: Props) => (
  <ActionModal
    isModalVisible={isShown}
    closeModal={onClose}
    title={translate('own', 'captcha')}
    // room for the puzzles that some challenges open
    popup_height={600}
    scrolls={false}
  >
    <WebPage
      source={{ url: settings.captchaPage }}
      label={translate('own', 'captcha')}
      isolated
      onMessage={(token) => token && onReceiveToken(token)}
    />
  </ActionModal>
);
