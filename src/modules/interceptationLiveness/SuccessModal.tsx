import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/components/Button';
import { SuccessIcon } from '@/components/icons';
import { SafeArea, SafeAreaBottom } from '@/components/Screen';
import { theme } from '@/theme';

export const SuccessModal = ({ onGoHome }: { onGoHome: () => void }) => (
  <View style={styles.screen}>
    <SafeArea>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.message}>
          <SuccessIcon />
          <Text accessibilityRole="header" style={styles.title}>
            Validação realizada com sucesso
          </Text>
          <Text style={styles.text}>
            Agora você pode voltar a usar o app normalmente. Aproveite todas as funcionalidades com
            segurança e praticidade!
          </Text>
        </View>
        <SafeAreaBottom minBottom={24}>
          <Button label="Ir para home" size="lg" fullWidth onPress={onGoHome} />
        </SafeAreaBottom>
      </ScrollView>
    </SafeArea>
  </View>
);

const { palette, font } = theme.v2;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.neutral.white },
  content: { flexGrow: 1, paddingHorizontal: 24 },
  message: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 24,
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
