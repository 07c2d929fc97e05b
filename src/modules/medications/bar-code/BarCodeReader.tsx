import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CameraPage } from '@/components/CameraPage';
import { showAlert } from '@/platform/alert';

interface BarCodeReaderProps {
  /** Called with the text of each code that the camera reads. */
  handlerEanTerm: (value: string) => void;
  /** Drawn over the camera's picture. */
  children: ReactNode;
}

/** Reads bar codes and QR codes. The camera's picture fills the screen. */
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
