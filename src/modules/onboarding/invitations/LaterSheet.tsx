/*
 * Shows a bottom sheet with three ways out, each logged with its own message before the sheet is
 * closed. Dismissing it and pressing "Preencher dados" both just close it, which brings the person
 * back to the screen beneath, while "OK, Entendi" also puts the invitations off. The sheet holds
 * no state: the caller has to turn `visible` false in `onClose`.
 */
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import { TheButton } from '@/components/TheButton';
import { TheText } from '@/components/TheText';
import { handleDoItLater } from '@/services/analytics';

interface LaterSheetProps {
  visible: boolean;
  onClose: () => void;
  onPutOff: () => void;
}

/** Tells where to find the invitations later. */
export const LaterSheet = ({ visible, onClose, onPutOff }: LaterSheetProps) => {
  const dismiss = () => {
    handleDoItLater({ message: 'Usuário deslizou/clicou fora para fechar o BottomSheet' });
    onClose();
  };
  const fillIn = () => {
    handleDoItLater({ message: 'Usuário clickou em "Preencher dados" e fechou o BottomSheet' });
    onClose();
  };
  const putOff = () => {
    handleDoItLater({
      message: 'Usuário clickou em "OK, Entendi" e fechou o BottomSheet',
      redirectTo: 'onboarding/done',
    });
    // Closing comes first because `onPutOff` may leave the screen, and the caller's flag would
    // otherwise still say that the sheet is open.
    onClose();
    onPutOff();
  };

  return (
    <BottomSheet show={visible} onClose={dismiss}>
      <View style={styles.content}>
        <TheText align="center" color="textSecondary">
          Você pode voltar nesse processo novamente a qualquer momento.
        </TheText>
        <TheText align="center" weight="bold" color="textSecondary">
          Basta você clicar em convidar no menu acesso rápido
        </TheText>
        <TheButton color="primary" fullWidth onPress={fillIn}>
          Preencher dados
        </TheButton>
        <TheButton variant="text" color="primary" fullWidth onPress={putOff}>
          OK, Entendi
        </TheButton>
      </View>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({ content: { gap: 16, paddingHorizontal: 24 } });
