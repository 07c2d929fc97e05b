/*
 * Shows an illustration and a short text about scanning, with one button that opens the camera and
 * one for typing the data instead. It holds no state and reports each choice to its parent,
 * PurchaseInformation, which switches between its views. The camera view, and with it the use of
 * the permission, is mounted only after the first button is pressed, so the user has read the
 * reason by then.
 */
import { StyleSheet, View } from 'react-native';
import { FrameQrCode } from '@/components/illustrations/FrameQrCode';
import { TheButton } from '@/components/TheButton';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';
import { StepPage } from '../components/StepPage';

interface PurchaseIntroductionProps {
  back: () => void;
  /**
   * Switches the parent to the camera view.
   */
  scan: () => void;
  /**
   * Switches the parent to the form, without any need for the camera.
   */
  type: () => void;
}

/** Explains why the app needs the camera before it opens. */
export const PurchaseIntroduction = ({ back, scan, type }: PurchaseIntroductionProps) => (
  <StepPage
    title=""
    back={back}
    footer={
      <>
        <TheButton
          testID="PurchaseIntroduction-scanButton"
          fullWidth
          size="large"
          color="primary"
          accessibilityLabel="Ok, vamos lá"
          onPress={scan}
        >
          Ok, vamos lá
        </TheButton>
        <TheButton
          testID="PurchaseIntroduction-typeButton"
          fullWidth
          size="large"
          color="secondary"
          // White text could not be read on this button.
          fontColor={theme.palette.text.secondary}
          accessibilityLabel="Preencher manualmente"
          onPress={type}
        >
          Preencher Manualmente
        </TheButton>
      </>
    }
  >
    <View style={styles.content}>
      <FrameQrCode />
      <View style={styles.texts}>
        <TheText
          variant="h4"
          align="center"
          accessibilityRole="header"
          accessibilityLabel="Escanear código QR"
        >
          Escanear código QR
        </TheText>
        <TheText
          align="center"
          accessibilityLabel="Aponte a câmera do celular para o código QR que está no seu cupom."
        >
          Aponte a câmera do celular para o código QR que está no seu cupom (esse quadrado cheio de
          traços).
        </TheText>
      </View>
    </View>
  </StepPage>
);

/**
 * flexGrow lets the content take up the free height of the page. Without it, the block would be
 * only as tall as its parts and justifyContent would have nothing to centre.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 32 },
  texts: { gap: 8 },
});
