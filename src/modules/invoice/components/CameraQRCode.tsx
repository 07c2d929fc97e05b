import { StyleSheet, View } from 'react-native';
import { CameraPage } from '@/components/CameraPage';
import { showAlert } from '@/platform/alert';

interface CameraQRCodeProps {
  active: boolean;
  /** Called again and again while the camera sees a code. */
  handleOnBarCodeRead: (text: string) => void;
}

/** A camera behind the whole screen that reads codes. */
export const CameraQRCode = ({ active, handleOnBarCodeRead }: CameraQRCodeProps) => (
  <View style={StyleSheet.absoluteFill}>
    <CameraPage
      show={active}
      showBottomActions={false}
      onBarCodeScanned={({ value }) => handleOnBarCodeRead(value)}
      onError={() => showAlert('Ocorreu um erro ao ler o QR Code, insira manualmente.')}
    />
  </View>
);
