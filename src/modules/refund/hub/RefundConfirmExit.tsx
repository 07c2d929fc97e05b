/*
 * Renders a bottom sheet that warns about losing the data filled in so far, with two ways out. The
 * close icon, the stay button and the `onClose` of the sheet all run the caller's `onClose` and do
 * nothing else. The exit button runs it too, then starts the deletion through `useSave`. The
 * caller owns the visibility, so no open or closed state is kept here.
 */
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import { IconButton } from '@/components/IconButton';
import { TheButton } from '@/components/TheButton';
import { TheText } from '@/components/TheText';
import { useNavigation } from '@/services/navigation';
import { deleteCurrentRefund } from '@/services/refund';
import { theme } from '@/theme';
import { useSave } from '../useSave';

interface RefundConfirmExitProps {
  isVisible: boolean;
  /**
   * Has to turn `isVisible` false in the caller, as nothing here hides the sheet. It also runs on
   * exit, so a call does not mean that the user chose to stay.
   */
  onClose: () => void;
}

/** Asks whether the user really wants to give up the request. If so, deletes it. */
export const RefundConfirmExit = ({ isVisible, onClose }: RefundConfirmExitProps) => {
  const { navigate } = useNavigation();
  // The move to the list is handed to `useSave` instead of following `leave()` in the handler, so
  // its timing is left to that hook.
  const [leave] = useSave(deleteCurrentRefund, () => navigate('refund/my-refunds'));

  return (
    <BottomSheet show={isVisible} onClose={onClose}>
      <View style={styles.content}>
        <View style={styles.title}>
          <View style={styles.words}>
            <TheText variant="h4" color="textSecondary" accessibilityRole="header">
              Tem certeza que deseja sair?
            </TheText>
          </View>
          <IconButton
            accessibilityLabel="Fechar"
            testID="RefundConfirmExit-closeButton"
            onPress={onClose}
          >
            <X size={24} color={theme.palette.text.secondary} />
          </IconButton>
        </View>
        <TheText color="darkgrey">
          Você perderá os anexos e dados preenchidos até o momento?
        </TheText>
        <View style={styles.buttons}>
          <TheButton
            color="primary"
            fullWidth
            size="large"
            accessibilityLabel="Ficar"
            testID="RefundConfirmExit-stayButton"
            onPress={onClose}
          >
            FICAR
          </TheButton>
          <TheButton
            color="primary"
            variant="outlined"
            fullWidth
            size="large"
            accessibilityLabel="Sair"
            testID="RefundConfirmExit-exitButton"
            onPress={() => {
              // Comes first so that the sheet does not stay up for the deletion, which is not
              // awaited here.
              onClose();
              leave();
            }}
          >
            SAIR
          </TheButton>
        </View>
      </View>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 24, paddingBottom: 24 },
  title: { flexDirection: 'row', alignItems: 'flex-start', gap: 16 },
  words: { flex: 1 },
  buttons: { gap: 12 },
});
