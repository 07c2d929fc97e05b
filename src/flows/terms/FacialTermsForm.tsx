import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BusyButton } from '@/components/BusyButton';
import { Header } from '@/components/Header';
import { TermsAndPoliciesIcon } from '@/components/icons';
import { SafeArea, SafeAreaBottom } from '@/components/Screen';
import { TheCheckbox } from '@/components/TheCheckbox';
import { theme } from '@/theme';
import { terms } from './notices';
import { TermsTemplate } from './TermsTemplate';
import { type Notice, TermsText } from './TermsText';

export interface FacialTermsFormProps {
  onBack: () => void;
  onAccept: () => void;
  isAccepting: boolean;
}

/** Asks for the acceptance of the terms on facial recognition. */
export const FacialTermsForm = ({ onBack, onAccept, isAccepting }: FacialTermsFormProps) => {
  const [isAgreed, setIsAgreed] = useState(false);
  const [notice, setNotice] = useState<Notice>('usage');
  const [isReading, setIsReading] = useState(false);

  const read = (wanted: Notice) => {
    setNotice(wanted);
    setIsReading(true);
  };

  return (
    <View style={styles.screen}>
      <SafeArea>
        <Header
          title="Termos de uso"
          backButtonAccessibilityLabel="Voltar"
          backButtonAccessibilityHint="Botão de voltar para tela anterior."
          onPressBack={onBack}
        />
        <ScrollView bounces={false}>
          <TermsText
            icon={<TermsAndPoliciesIcon />}
            title="Termos de uso e Política de Privacidade"
            text="Estes documentos contém importantes informações e condições que se aplicam ao uso deste aplicativo."
            before="Leia atentamente os"
            after="e assinale o campo abaixo para confirmar."
            onRead={read}
          />
        </ScrollView>
        <SafeAreaBottom minBottom={32} paddingHorizontal={24} style={styles.agreement}>
          <View style={styles.choice}>
            <TheCheckbox
              label="Li e estou de acordo com os Termos de uso e Política de Privacidade."
              color="primary"
              labelColor={palette.neutral[600]}
              labelFamily={font.family.regular}
              input={{ checked: isAgreed }}
              onChange={({ target }) => setIsAgreed(target.checked)}
            />
          </View>
          <BusyButton
            label="Avançar"
            busyLabel="Carregando..."
            size="lg"
            fullWidth
            isBusy={isAccepting}
            disabled={!isAgreed}
            onPress={onAccept}
          />
        </SafeAreaBottom>
      </SafeArea>
      <TermsTemplate
        visible={isReading}
        content={terms[notice].content}
        typeTerms={notice}
        onClose={() => setIsReading(false)}
      />
    </View>
  );
};

const { palette, font } = theme.v2;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.neutral.white },
  agreement: { paddingTop: 16, gap: 16 },
  // The drawn box, not its touch area, stands in line with the button.
  choice: { marginLeft: -12 },
});
