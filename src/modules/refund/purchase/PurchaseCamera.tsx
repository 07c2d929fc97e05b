/*
 * Scans the QR code of a receipt and reports the CNPJ found in it. CodeReader passes on one text,
 * read extracts the CNPJ, and the parent then searches for the pharmacy and sets isLoading, which
 * replaces the camera with a spinner. A code without a CNPJ causes an error message and closes the
 * view. Above the picture lies an overlay with the instructions, a close button and a way to type
 * the data instead.
 */
import X from 'lucide-react-native/icons/x';
import { useRef, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { CameraPage, usePermissions } from '@/components/CameraPage';
import { IconButton } from '@/components/IconButton';
import { PermissionOptions } from '@/components/ImagePicker';
import { Loading } from '@/components/Loading';
import { SafeArea, SafeAreaBottom } from '@/components/Screen';
import { TheButton } from '@/components/TheButton';
import { TheText } from '@/components/TheText';
import { getCnpjFromReceipt } from '@/services/brazil';
import { useIsFocused } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { theme } from '@/theme';

interface PurchaseCameraProps {
  /** Whether the app is searching for the pharmacy. */
  isLoading: boolean;
  /** Called with the CNPJ in the code. */
  onRead: (cnpj: string) => void;
  close: () => void;
  /**
   * Leads to typing the data. Its button is there whatever the state of the permission, so a
   * refused camera is no dead end.
   */
  type: () => void;
}

/** Reads the code on a receipt with the camera. */
export const PurchaseCamera = ({ isLoading, onRead, close, type }: PurchaseCameraProps) => {
  const { addError } = useStatus();
  // Compared with false further down, so that the hint about the permission appears only after a
  // refusal and not while the answer is still open.
  const [isGranted] = usePermissions(['camera']);
  // Turns off the camera while another screen is above, which may need it.
  const isFocused = useIsFocused();

  // Has to close on failure, because CodeReader reports just one code in its life. Opening the
  // camera again mounts a new one, which can read again.
  const read = (text: string) => {
    const cnpj = getCnpjFromReceipt(text);
    if (cnpj) return onRead(cnpj);
    addError({ message: 'Ocorreu um erro ao realizar a leitura.' });
    close();
  };

  // Must stay below the hooks, which React needs to be called in the same order at each render. It
  // also unmounts the camera, so nothing is scanned during the search.
  if (isLoading) {
    return <Loading centered />;
  }
  // The overlay comes last to lie above the picture. Its box-none lets touches between its
  // elements through, while its buttons still react.
  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" />
      {isGranted && isFocused && <CodeReader onRead={read} />}
      {isGranted === false && <CameraRefused />}
      <View testID="componentMedicationsBarCodeReader" style={styles.overlay}>
        <SafeArea>
          <View style={styles.top}>
            <View style={styles.close}>
              <IconButton
                testID="PurchaseCamera-closeButton"
                accessibilityLabel="Fechar"
                onPress={close}
              >
                <X size={28} color={white} />
              </IconButton>
            </View>
            <TheText color="white" align="center">
              Posicione o código QR no quadrado demarcado. Afaste e aproxime a câmera até que a
              leitura seja feita.
            </TheText>
          </View>
          <View style={styles.middle}>
            <View style={styles.marker} />
          </View>
          <SafeAreaBottom paddingHorizontal={24}>
            <TheButton
              testID="PurchaseCamera-typeButton"
              fullWidth
              size="large"
              color="primary"
              accessibilityLabel="Preencher manualmente"
              onPress={type}
            >
              Preencher Manualmente
            </TheButton>
          </SafeAreaBottom>
        </SafeArea>
      </View>
    </View>
  );
};

/** Reports only the first code, because the camera reads codes until it is closed. */
const CodeReader = ({ onRead }: { onRead: (text: string) => void }) => {
  // A ref and not a state, because it changes at once. With a state, two scans before the next
  // render would both find false and both be reported.
  const hasRead = useRef(false);
  return (
    <CameraPage
      show
      showBottomActions={false}
      onBarCodeScanned={({ value }) => {
        if (hasRead.current) return;
        // Set before onRead, so the code counts as read whatever the callback does.
        hasRead.current = true;
        onRead(value);
      }}
    />
  );
};

const CameraRefused = () => {
  // Closing the options hides them for as long as this component stays mounted. They appear again
  // when the camera view is next opened.
  const [isOpen, setIsOpen] = useState(true);
  return <PermissionOptions show={isOpen} onClose={() => setIsOpen(false)} />;
};

/**
 * Must come before the styles, which use black while the module loads.
 */
const { black, white } = theme.palette.common;

/**
 * The marker is a square through aspectRatio. In an area 390 wide it measures about 260; at 600 it
 * would be 400, but maxWidth stops it at 320.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: black },
  overlay: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  // Darkens the camera's picture, which may be as white as the text.
  top: { padding: 16, gap: 8, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  close: { alignSelf: 'flex-end', padding: 8 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  marker: {
    width: '66.7%',
    maxWidth: 320,
    aspectRatio: 1,
    borderRadius: 16,
    // The border keeps the marker visible in front of white receipts.
    borderWidth: 2,
    borderColor: theme.palette.primary.main,
    backgroundColor: 'rgba(255, 255, 255, 0.24)',
  },
});
