/*
 * Shows links to the two legal documents, a checkbox for each and the button that creates the
 * account. The registration data arrives as a route param and goes to `useTermsPreview`, whose
 * `accept` does the sending. The ticks live only in this component's state; they open the button
 * but are not part of what is sent. The links pass a document's full text to a separate reading
 * screen.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Loading } from '@/components/Loading';
import { PageTitle } from '@/components/PageTitle';
import { SafeArea, Screen, useInsets } from '@/components/Screen';
import { TheButton } from '@/components/TheButton';
import { TheCheckbox } from '@/components/TheCheckbox';
import { TheText } from '@/components/TheText';
import { NO_DATA } from '@/routes/onboarding';
import { onContinuePress } from '@/services/analytics';
import { useNavigation, useRoute } from '@/services/navigation';
import { privacyPolicy } from './privacyPolicy';
import { TermLink } from './TermLink';
import { termsOfUse } from './termsOfUse';
import { useTermsPreview } from './useTermsPreview';

/** Asks the person to accept the terms, as the last step of a registration. */
export const TermsPreviewSingUp = () => {
  // `NO_DATA` stands in when the route has no params or no `registerData`, so the hook below
  // receives an object in either case.
  const { registerData = NO_DATA } = useRoute<'onboarding/terms-preview'>().params ?? {};
  const { accept, loading } = useTermsPreview(registerData);
  // Each checkbox copies the other's value when it changes, so ticking one keeps the other. With
  // `privacy` true and `usage` false the button stays disabled, as it needs both.
  const [accepted, setAccepted] = useState({ privacy: false, usage: false });
  const { navigate, replace } = useNavigation();
  // The button bar lies outside the scroll view, so it takes the bottom inset itself, as a margin.
  const { bottom } = useInsets();

  // This return must stay below the hooks, since React needs the same hooks in each render.
  // `accepted` belongs to this component and not to the form, so the ticks are still there when
  // the form comes back after a refusal. The flag covers the account creation, not the consent
  // request that precedes it.
  if (loading) {
    return <Loading centered />;
  }

  const open = (agreementContent: string) => {
    onContinuePress({
      screen: 'TermsIllustration',
      redirectTo: 'onboarding/terms-of-use-and-privacy',
      message: 'Usuário clicou em continuar na tela de ilustração de termo.',
    });
    // The whole HTML text travels as the param, because the reading screen holds no document of
    // its own.
    navigate('onboarding/terms-of-use-and-privacy', { agreementContent });
  };

  return (
    <Screen fullScreen>
      <SafeArea>
        <ScrollView contentContainerStyle={styles.column}>
          <PageTitle
            label=""
            back
            customizedBack={() => replace('onboarding/register-account')}
            accessibilityLabel="Voltar"
          />
          <TheText variant="h4" paragraph accessibilityRole="header" accessibilityLabel={TITLE}>
            {TITLE}
          </TheText>
          <TheText paragraph accessibilityLabel={INTRODUCTION}>
            {INTRODUCTION}
          </TheText>
          <TermLink
            shown={termsOfUse !== ''}
            accessibleMessage="Acesse os Termos de Uso"
            onPress={() => open(termsOfUse)}
          >
            Termos de Uso
          </TermLink>
          <TermLink
            shown={privacyPolicy !== ''}
            accessibleMessage="Acesse a Política de Privacidade"
            onPress={() => open(privacyPolicy)}
          >
            Política de Privacidade
          </TermLink>
          <View style={styles.choices}>
            <TheCheckbox
              color="primary"
              label="Li e concordo com a Política de privacidade"
              input={{ checked: accepted.privacy }}
              onChange={() => setAccepted({ ...accepted, privacy: !accepted.privacy })}
            />
            <TheCheckbox
              color="primary"
              label="Li e concordo com os Termos de uso"
              input={{ checked: accepted.usage }}
              onChange={() => setAccepted({ ...accepted, usage: !accepted.usage })}
            />
          </View>
        </ScrollView>
        <View style={[styles.actions, { marginBottom: bottom }]}>
          <TheButton
            color="primary"
            fullWidth
            accessibilityLabel="CRIAR CONTA"
            disabled={!accepted.privacy || !accepted.usage}
            onPress={accept}
          >
            CRIAR CONTA
          </TheButton>
        </View>
      </SafeArea>
    </Screen>
  );
};

/**
 * Used both as the visible text and as the accessibility label, so the two cannot drift apart. The
 * component reads these constants only when it renders, after the module has loaded, so they may
 * stand below it.
 */
const TITLE = 'Termos de Uso e Política de Privacidade';
const INTRODUCTION =
  'Estes documentos contém importantes informações e condições que se aplicam ao uso deste aplicativo. Leia atentamente através dos links abaixo e concorde para acessar o app.';

const styles = StyleSheet.create({
  column: { flexGrow: 1, paddingHorizontal: 16, paddingBottom: 16 },
  // Aligns the visible boxes with the text. Their touch areas are wider.
  choices: { marginTop: 16, marginLeft: -12 },
  actions: { minHeight: 120, justifyContent: 'center', paddingHorizontal: 16 },
});
