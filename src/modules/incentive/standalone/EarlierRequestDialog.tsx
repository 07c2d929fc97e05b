import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Dialog } from '@/components/Dialog';
import { useAccessibilityFocus } from '@/components/Header';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

type EarlierRequestDialogProps = {
  /** The shop of the earlier request. */
  merchantName: string;
  onSend: () => void;
  onClose: () => void;
};

/**
 * Tells that the request before this one has arrived. Only the user knows if it was for the same purchase,
 * so the dialog stays until a button is pressed. Mount it only while it is shown.
 */
export const EarlierRequestDialog = ({
  merchantName,
  onSend,
  onClose,
}: EarlierRequestDialogProps) => {
  const [title, focusTitle] = useAccessibilityFocus();
  return (
    <Dialog isVisible onShow={focusTitle}>
      <View style={styles.content}>
        <VornaText ref={title} kind="section" centred>
          {`Sua solicitação anterior, para ${merchantName}, já foi enviada.`}
        </VornaText>
        <VornaText tone="quiet" centred>
          Toque em Enviar se esta for de outra compra.
        </VornaText>
        <View style={styles.buttons}>
          <Button label="Fechar" size="lg" fullWidth onPress={onClose} />
          <Button label="Enviar" variant="terciary" fullWidth onPress={onSend} />
        </View>
      </View>
    </Dialog>
  );
};

const { space } = theme.v2;

const styles = StyleSheet.create({
  content: { gap: space.md, paddingHorizontal: space.lg },
  buttons: { gap: space.xs, marginTop: space.xs },
});
