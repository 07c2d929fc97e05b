import { StyleSheet, View } from 'react-native';
import { CameraPage } from '@/components/CameraPage';
import { showAlert } from '@/platform/alert';

interface CameraQRCodeProps {
  active: boolean;
  /** Called for every reading: the same code comes again while it is in sight. */
  handleOnBarCodeRead: (text: string) => void;
}

/** The camera behind the whole screen, reading codes. */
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
