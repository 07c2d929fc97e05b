/*
 * Asks for the CPF and hands it to `useAccountSearch`, whose `status` decides what is shown next.
 * One particular status replaces the page with the panel for unknown beneficiaries, and other
 * values go to the field as its error. A blocked user gets a notice at the end of the page, which
 * then scrolls down to it. Apart from the search, the screen logs when the keyboard opens.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, Platform, type ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { IconTile } from '@/components/icons';
import { LiveMessage } from '@/components/LiveMessage';
import { Page } from '@/components/Page';
import { VornaText } from '@/components/VornaText';
import { logEvent } from '@/services/analytics';
import { maskCpf } from '@/services/brazil';
import { theme } from '@/theme';
import { BlockedAccess } from './BlockedAccess';
import { BlockedIcon } from './BlockedIcon';
import { PlainField } from './PlainField';
import { useAccountSearch } from './useAccountSearch';

/** Finds the account of a person who has forgotten the password, by the CPF. */
export const RecoveryPasswordScreen = () => {
  // `status` plays two parts: it is the field's error text, and with the exact value 'CPF válido'
  // it is the signal for the other panel. `understand` is what that panel's button calls.
  const { status, search, isSearching, isBlockedUser, understand } = useAccountSearch();
  // Kept with the mask, and passed to `search` in that form.
  const [cpf, setCpf] = useState('');
  // Gives the blocked notice a way to scroll the page. The scroll happens in `onLayout`, as the
  // notice adds to the page's height only once it is laid out.
  const page = useRef<ScrollView>(null);
  // The function itself is the effect, and what it returns is the cleanup. With the empty list
  // there is one listener for each mount, however often the CPF changes.
  useEffect(tellOfKeyboard, []);

  // This return must stay below the hooks, or their order would differ between renders. The text
  // has to match the hook's value to the letter; otherwise it would appear as an error under the
  // field.
  if (status === 'CPF válido') return <UnknownBeneficiary onUnderstand={understand} />;
  return (
    <Page
      scrollRef={page}
      header={{
        title: '',
        titleAccessibilityLabel: 'Tela esqueceu sua senha',
        titleAccessibilityHint: 'Tela esqueceu sua senha',
      }}
      footer={
        <Button
          label="Buscar minha conta"
          accessibilityLabel="Botão buscar minha conta"
          accessibilityHint="Irá buscar a sua conta a partir do seu CPF"
          fullWidth
          disabled={isSearching}
          onPress={() => search(cpf)}
        />
      }
      contentStyle={styles.content}
    >
      <VornaText kind="title" style={styles.title} accessibilityLabel={TITLE.replace('\n', ' ')}>
        {TITLE}
      </VornaText>
      <VornaText>Insira o número do seu CPF para continuar com a recuperação.</VornaText>
      <PlainField
        label="CPF"
        value={cpf}
        onChangeText={(text) => setCpf(maskCpf(text))}
        placeholder="000.000.000-00"
        keyboardType="numeric"
        returnKeyType="done"
        accessibilityLabel="Campo para inserir o CPF"
        accessibilityHint="Campo para inserir o CPF"
        error={status}
      />
      {isBlockedUser && (
        // On small screens the message would otherwise be out of sight.
        <View onLayout={() => page.current?.scrollToEnd()}>
          <BlockedAccess />
        </View>
      )}
    </Page>
  );
};

/**
 * Has one line break, which is why a plain `replace` is enough to turn the title into a single
 * spoken sentence.
 */
const TITLE = 'Esqueceu sua senha?\nNão tem problema, nós te ajudamos a recuperar.';

/**
 * Stands outside the component, since it uses none of its state and so can't hold on to old
 * values. As a function declaration it is hoisted and could be called from anywhere in the module.
 */
function tellOfKeyboard() {
  // iOS announces the keyboard before it slides in. Android doesn't reliably send that event, so
  // the one after the opening is used on other platforms.
  const opening = Platform.OS === 'ios' ? 'keyboardWillShow' : 'keyboardDidShow';
  const { remove } = Keyboard.addListener(opening, () =>
    logEvent('cta_visibility_when_keyboard', {
      screen: 'password_recovery',
      visible: true,
    }),
  );
  // React calls this on unmount. Without it the listener would live on, and each new visit to the
  // screen would add one more log entry per opening.
  return remove;
}

/** Shown if the CPF is valid, but no company knows the person. */
const UnknownBeneficiary = ({ onUnderstand }: { onUnderstand: () => void }) => (
  <Page
    footer={
      <View
        accessibilityLabel="Botão entendi"
        accessibilityHint="Botão irá redirecionar para a tela anterior"
      >
        <Button label="Entendi" fullWidth onPress={onUnderstand} />
      </View>
    }
    contentStyle={styles.panel}
  >
    <IconTile radius={24} color="#E6F6ED" accessibilityLabel="Ícone de erro">
      <BlockedIcon />
    </IconTile>
    <LiveMessage spoken={`Credenciais inválidas. ${SPOKEN_ADVICE}`} style={styles.message}>
      <VornaText kind="title" centred>
        Credenciais inválidas
      </VornaText>
      <VornaText kind="secondary" centred accessibilityLabel={SPOKEN_ADVICE}>
        Se você for um beneficiário do app, mas se estiver com problemas para acessar a plataforma
        procure o RH da sua empresa
      </VornaText>
    </LiveMessage>
  </Page>
);

/**
 * Used twice in the panel: after the title in the announced message, and as the label of the
 * advice itself. It is read on render, so it may stand below the component.
 */
const SPOKEN_ADVICE =
  'Se você for um beneficiário do app, mas estiver com problemas para acessar a plataforma, procure o RH da sua empresa';

/**
 * Needed by `styles` right below while the module loads, so the two can't change places.
 */
const { space } = theme.v2;

const styles = StyleSheet.create({
  content: { gap: space.md },
  title: { fontSize: 28, lineHeight: 36 },
  panel: { alignItems: 'center', justifyContent: 'center', gap: space.md },
  message: { alignItems: 'center', gap: space.md },
});
