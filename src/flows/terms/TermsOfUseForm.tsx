import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { BusyButton } from '@/components/BusyButton';
import { Header } from '@/components/Header';
import { DocumentIcon, IconTile } from '@/components/icons';
import { SafeArea, SafeAreaBottom, Screen } from '@/components/Screen';
import { TheCheckbox } from '@/components/TheCheckbox';
import { theme } from '@/theme';
import { TermsText } from './TermsText';

export interface TermsOfUseFormProps {
  onClose: () => void;
  /** Opens the viewer, which takes this type. */
  onRead: (type: 'use' | 'privacyPolicy') => void;
  onAccept: () => void;
  isAccepting: boolean;
}

const AGREEMENT = 'Li e estou de acordo com os Termos de uso e Política de Privacidade.';

/** Asks for the acceptance of the new interface's terms. */
export const TermsOfUseForm = ({ onClose, onRead, onAccept, isAccepting }: TermsOfUseFormProps) => {
  const [isAgreed, setIsAgreed] = useState(false);
  return (
    <Screen fullScreen bgcolor={palette.neutral.white}>
      <SafeArea>
        <Header
          title="Termos de uso"
          titleAccessibilityLabel="Termos de uso"
          titleAccessibilityHint="Tela de Termos de uso"
          customIcon={<X size={24} color={palette.neutral[900]} />}
          backButtonAccessibilityLabel="Sair"
          backButtonAccessibilityHint="Botão de voltar para tela inicial do app"
          onPressBack={onClose}
        />
        <ScrollView showsVerticalScrollIndicator={false}>
          <TermsText
            icon={
              <IconTile size={144} radius={56}>
                <DocumentIcon />
              </IconTile>
            }
            title="Termos de uso e Política de Privacidade Tavelmira Vorna"
            text="Com a chegada do Tavelmira Vorna estamos atualizando nossos termos de uso e política de privacidade."
            before="Para continuar usando o aplicativo, você precisa ler e aceitar nossos"
            after="."
            onRead={(notice) => onRead(notice === 'usage' ? 'use' : 'privacyPolicy')}
          />
        </ScrollView>
        <SafeAreaBottom minBottom={24} paddingHorizontal={24} style={styles.agreement}>
          <View style={styles.choice}>
            <TheCheckbox
              color="primary"
              accessibilityLabel={AGREEMENT}
              input={{ checked: isAgreed }}
              onChange={({ target }) => setIsAgreed(target.checked)}
            />
            <Text style={styles.choiceText}>{AGREEMENT}</Text>
          </View>
          <BusyButton
            label="Aceitar"
            busyLabel="Carregando..."
            size="lg"
            fullWidth
            isBusy={isAccepting}
            disabled={!isAgreed}
            onPress={onAccept}
          />
        </SafeAreaBottom>
      </SafeArea>
    </Screen>
  );
};

const { palette, font } = theme.v2;

const styles = StyleSheet.create({
  agreement: { paddingTop: 16, gap: 16 },
  // The drawn box, not its touch area, stands in line with the button.
  choice: { flexDirection: 'row', alignItems: 'center', marginLeft: -12 },
  choiceText: {
    flex: 1,
    marginLeft: -8,
    fontFamily: font.family.regular,
    fontSize: font.size.body,
    lineHeight: 22,
    color: palette.neutral[700],
  },
});
