/*
 * Asks for the password that belongs to a username already given. usePasswordLogin supplies the
 * name, the password's state and the submit shared by button and keyboard. The subtitle repeats
 * the username beside a link that calls edit, and a second link appears when the hook offers
 * another way in.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Button } from '@/components/base/button';
import { Field } from '@/components/field/field';
import { BackBar, FormPage } from '@/components/form-page/form-page';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { usePasswordLogin } from './use-password-login';

/**
 * The button has no disabled condition here, so submit can be called with an empty password and
 * has to cope with it.
 */
export function PasswordScreen() {
  const { username, edit, password, setPassword, otherWay, isSigningIn, submit } =
    usePasswordLogin();
  return (
    <FormPage
      title={translate('login', 'password')}
      subtitle={
        <View style={styles.user}>
          <Text style={[typography.body2Secondary, styles.name]}>
            {`${translate('login', 'associated-with-user')} ${username}`}
          </Text>
          <Button
            look="link"
            title={translate('common', 'edit')}
            onPress={edit}
            textStyle={styles.edit}
          />
        </View>
      }
      header={<BackBar />}
      links={otherWay && <Button look="link" title={otherWay.title} onPress={otherWay.open} />}
      loading={isSigningIn}
      button={{ title: translate('login', 'login'), onPress: submit }}
    >
      <Field
        label={translate('login', 'password')}
        value={password}
        onChangeText={setPassword}
        secureTextEntry
        autoCapitalize="none"
        autoComplete="current-password"
        textContentType="password"
        onSubmitEditing={submit}
        autoFocus
        testID="password"
      />
    </FormPage>
  );
}

/**
 * The name may shrink, which React Native doesn't do by default; a long username then wraps and
 * leaves the edit link in the row.
 */
const styles = StyleSheet.create({
  user: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flexShrink: 1 },
  edit: { textDecorationLine: 'underline' },
});
