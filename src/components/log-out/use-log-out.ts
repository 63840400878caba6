import { tell } from '@/core/alerts/tell';
import { useAuth } from '@/core/session/auth-context';
import { signOut } from '@/core/session/sign-out';
import { alerts } from '@/platform/alerts';
import { translate } from '@/translations/translate';

/**
 * Asks before the host is signed out. Each place has its own title, and reports the answer in its own
 * way: before the sign-out, while it is still known who he is.
 */
export function useLogOut() {
  const { authDispatch } = useAuth();
  return (title: string, report: () => void) =>
    alerts.show({
      title,
      message: translate('drawer', 'want-to-logout'),
      buttons: [
        {
          text: translate('common', 'yes'),
          onPress() {
            report();
            signOut(authDispatch).catch(() =>
              tell(translate('common', 'alert'), translate('own', 'sign-out-failed')),
            );
          },
        },
        { text: translate('common', 'no') },
      ],
    });
}
