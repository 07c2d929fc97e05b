import { useEffect } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/components/Button';
import { Header, useAccessibilityFocus } from '@/components/Header';
import { IconTile, SendEmailIcon } from '@/components/icons';
import { SafeArea, Screen } from '@/components/Screen';
import { ONBOARDING_SCREEN } from '@/routes';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';

/** After a registration: the account waits for its e-mail address to be confirmed. */
export const WaitingForConfirmEmailScreen = () => {
  const { navigate } = useNavigation();
  const [message, focusMessage] = useAccessibilityFocus();

  useEffect(focusMessage, [focusMessage]);

  return (
    <Screen
      fullScreen
      bgcolor={palette.neutral.white}
      statusBarTranslucent
      statusBarColor="transparent"
    >
      <SafeArea>
        <ScrollView contentContainerStyle={styles.page}>
          <Header title="" showLeftButton={false} showBorderBottom={false} />
          <View style={styles.column}>
            <IconTile size={144} radius={56} accessibilityLabel="Ícone de envio de email">
              <SendEmailIcon />
            </IconTile>
            <Text style={styles.title} importantForAccessibility="no">
              Enviamos um email para você.
            </Text>
            <Text ref={message} style={styles.message} importantForAccessibility="no">
              Você vai receber um e-mail de confirmação em breve, caso não receba entrar em contato
              com o seu RH ou Suporte.
            </Text>
            <Button
              label="Fechar"
              size="lg"
              fullWidth
              onPress={() => navigate(ONBOARDING_SCREEN.WELCOME)}
            />
          </View>
        </ScrollView>
      </SafeArea>
    </Screen>
  );
};

const { palette, font } = theme.v2;

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: 24 },
  column: { flex: 1, alignItems: 'center', paddingHorizontal: 24, paddingTop: 48 },
  title: {
    marginTop: 32,
    marginBottom: 16,
    fontFamily: font.family.medium,
    fontSize: font.size.title3,
    lineHeight: 28,
    color: palette.neutral[900],
    textAlign: 'center',
  },
  message: {
    marginBottom: 16,
    fontFamily: font.family.regular,
    fontSize: font.size.bodySm,
    lineHeight: 20,
    color: palette.neutral[700],
    textAlign: 'center',
  },
});
