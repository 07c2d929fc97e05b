/*
 * Loads the accounts stored on the phone and lets the person pick one or go to the ordinary login.
 * The list comes from `useSavedUsersEffects`, and a tap goes to `handleLogin` of
 * `useSavedAccountSignIn`. Each hook has its own loading state, and the two are shown differently.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { ScreenHeader } from '@/components/Header';
import { Loading } from '@/components/Loading';
import { SafeArea, Screen, ScreenScroll } from '@/components/Screen';
import { VornaText } from '@/components/VornaText';
import { useNavigation } from '@/services/navigation';
import { useSavedUsersEffects } from '@/services/saved-accounts';
import { theme } from '@/theme';
import { FormTitle } from '../FormTitle';
import { SavedUserList } from './SavedUserList';
import { useSavedAccountSignIn } from './useSavedAccountSignIn';

/** Lists the accounts that are stored on this phone, so that the person can sign in without typing. */
export const SwitchSavedUsers = () => {
  const { getSavedUsers, savedUsers, loading } = useSavedUsersEffects();
  const { handleLogin, signInLoading } = useSavedAccountSignIn();
  const { navigate } = useNavigation();

  // `void` drops the promise, because an effect may return only a cleanup function. The accounts
  // load again if `getSavedUsers` changes its identity.
  useEffect(() => void getSavedUsers(), [getSavedUsers]);

  // Reading the accounts replaces the whole screen. A running sign-in replaces only the list
  // below, so the title and the button for another account stay.
  if (loading) {
    return (
      <View style={styles.busy}>
        <Loading />
      </View>
    );
  }
  // The button opens the login without parameters: its first field is then empty, and the
  // biometrics don't start by themselves.
  return (
    <Screen fullScreen bgcolor={palette.neutral.white}>
      <SafeArea>
        <ScreenScroll>
          <ScreenHeader
            title=""
            titleAccessibilityLabel="Tela de escolher"
            titleAccessibilityHint="Tela de escolher conta"
          />
          <FormTitle text="Escolha uma conta" />
          <View style={styles.column}>
            {signInLoading ? (
              <Loading />
            ) : (
              <SavedUserList users={savedUsers} handleLogin={handleLogin} />
            )}
            <VornaText kind="secondary" tone="hint" centred style={styles.or}>
              ou
            </VornaText>
            <Button
              label="Acessar usando outra conta"
              accessibilityLabel="Acessar usando outra conta"
              variant="terciary"
              size="lg"
              onPress={() => navigate('onboarding/login')}
            />
          </View>
        </ScreenScroll>
      </SafeArea>
    </Screen>
  );
};

const { palette } = theme.v2;

const styles = StyleSheet.create({
  busy: { height: '70%', justifyContent: 'center', backgroundColor: palette.neutral.white },
  column: { paddingHorizontal: 24, paddingBottom: 24 },
  or: { marginVertical: 16 },
});
