import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CameraPage } from '@/components/CameraPage';
import { showAlert } from '@/platform/alert';

interface BarCodeReaderProps {
  /** Gets the text of each code that is read. */
  handlerEanTerm: (value: string) => void;
  /** Lies over the camera's picture. */
  children: ReactNode;
}

/** The camera over the whole screen, reading bar codes and QR codes. */
export const BarCodeReader = ({ handlerEanTerm, children }: BarCodeReaderProps) => (
  <View style={styles.screen}>
    <CameraPage
      show
      showBottomActions={false}
      onBarCodeScanned={({ value }) => handlerEanTerm(value)}
      onError={() => void showAlert('Ocorreu um erro ao ler o QR Code, insira manualmente.')}
    />
    <View style={styles.overlay}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000' },
  overlay: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
