/*
 * Shows a centred card over a dimmed layer and turns each way out of it into one call of onClose.
 * The button "Entendi" reports true, while a touch outside the card or a system request to close,
 * such as Android's back button, reports false.
 */
import { Pressable, ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { Button } from '@/components/Button';
import { FocusTrap } from '@/components/FocusTrap';
import { IconTile } from '@/components/icons';
import { ScreenModal } from '@/components/LayerHost';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import { RecipeUploadIcon } from '../recipeIcons';

type Props = {
  /**
   * The parent owns this value. Nothing here changes it after onClose, so the parent has to do so
   * in both cases. Its opposite tells the focus trap that the dialog is leaving.
   */
  visible: boolean;
  /** Called with true if the user wants to go on, and with false otherwise. */
  onClose: (isConfirmed: boolean) => void;
};

/** Tells the user what a prescription has to show, before a picture of it is taken. */
export const ModalMessageAttachPrescription = ({ visible, onClose }: Props) => {
  const { width, height } = useWindowDimensions();
  // Low windows give the card a larger share as its minimum height: 700 gives 455, while 768
  // already takes the half and gives 384.
  const share = height < 768 ? 0.65 : 0.5;
  // The touch area comes before the card, so it lies beneath it, and touches on the card don't
  // close the dialog.
  return (
    <ScreenModal
      visible={visible}
      transparent
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={() => onClose(false)}
    >
      <FocusTrap isLeaving={!visible} style={styles.layer}>
        <Pressable
          accessibilityLabel="Tocar fora para sair"
          style={StyleSheet.absoluteFill}
          onPress={() => onClose(false)}
        />
        <ScrollView
          style={[styles.card, { width: width * 0.8, minHeight: height * share }]}
          contentContainerStyle={styles.content}
        >
          <IconTile color={theme.v2.palette.terciaryBrand[100]}>
            <RecipeUploadIcon color="brand-primary-900" />
          </IconTile>
          <VornaText kind="title" centred>
            Anexar receita
          </VornaText>
          <VornaText centred>
            Antes de seguir com o anexo de sua receita, verifique se o documento apresenta data e o
            CRM/CRO do profissional prescrição.
          </VornaText>
          <Button fullWidth label="Entendi" onPress={() => onClose(true)} />
        </ScrollView>
      </FocusTrap>
    </ScreenModal>
  );
};

const { palette, border, space } = theme.v2;

/**
 * The card doesn't grow to fill the layer, and text too tall for it scrolls. The growing content
 * keeps short text centred within the minimum height.
 */
const styles = StyleSheet.create({
  layer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: space.xl,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: { flexGrow: 0, borderRadius: border.radius.md, backgroundColor: palette.neutral.white },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.md,
    padding: space.lg,
  },
});
