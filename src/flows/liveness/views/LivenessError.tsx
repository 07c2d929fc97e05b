import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/components/Button';
import { Header } from '@/components/Header';
import { ErrorIcon } from '@/components/icons';
import { SafeArea, SafeAreaBottom } from '@/components/Screen';
import { theme } from '@/theme';

interface LivenessErrorProps {
  /** Gives up, which signs the person out. */
  onClose: () => void;
  onTryAgain: () => void;
}

export const LivenessError = ({ onClose, onTryAgain }: LivenessErrorProps) => (
  <SafeArea>
    <Header
      onPressBack={onClose}
      showBorderBottom={false}
      backButtonAccessibilityLabel="Voltar"
      backButtonAccessibilityHint="Botão de voltar para tela inicial do app"
    />
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.message}>
        <ErrorIcon />
        <Text accessibilityRole="header" style={styles.title}>
          Falha na validação
        </Text>
        <Text accessibilityRole="alert" style={styles.text}>
          {'Não foi possível validar sua identidade. Por favor, tente novamente.\u00a0\u00a0'}
        </Text>
      </View>
      <SafeAreaBottom minBottom={24}>
        <Button label="Tentar Novamente" size="lg" fullWidth onPress={onTryAgain} />
      </SafeAreaBottom>
    </ScrollView>
  </SafeArea>
);

const { palette, font } = theme.v2;

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 24 },
  message: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: 24,
    gap: 16,
  },
  title: {
    marginTop: 8,
    fontFamily: font.family.ubuntu.bold,
    fontSize: font.size.title3,
    lineHeight: 30,
    color: palette.neutral[950],
    textAlign: 'center',
  },
  text: {
    fontFamily: font.family.regular,
    fontSize: font.size.body,
    lineHeight: 24,
    color: palette.neutral[700],
    textAlign: 'center',
  },
});
