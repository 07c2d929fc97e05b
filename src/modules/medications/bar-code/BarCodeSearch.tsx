/*
 * Waits until the camera may be used, then lays the shared ScannerOverlay over the camera's
 * picture. useBarCodeSearch decides where a code leads, here to the old interface's search, while
 * writing by hand opens the form for the digits.
 */
import { StyleSheet, View } from 'react-native';
import { Loading } from '@/components/Loading';
import { SafeArea } from '@/components/Screen';
import { TheText } from '@/components/TheText';
import { useNavigation } from '@/services/navigation';
import { BarCodeReader } from './BarCodeReader';
import { ScannerOverlay } from './ScannerOverlay';
import { useBarCodeSearch } from './useBarCodeSearch';

/** Reads the bar code of a medicine with the camera, in the old interface. */
export const BarCodeSearch = () => {
  const { navigate } = useNavigation();
  const { isReady, handlerEanTerm, close } = useBarCodeSearch('medications/search');
  // This also holds after a refusal: the hook then navigates to the search, and the loading sign
  // stays here instead of the camera.
  if (!isReady) {
    return (
      <SafeArea>
        <View style={styles.loading}>
          <Loading />
        </View>
      </SafeArea>
    );
  }
  return (
    <BarCodeReader handlerEanTerm={handlerEanTerm}>
      <ScannerOverlay
        Line={Line}
        close={close}
        write={() => navigate('medications/writeBarCode')}
      />
    </BarCodeReader>
  );
};

/**
 * Passed to the overlay as a component, so it stays outside BarCodeSearch: a function created at
 * each render would be a new type to React and remount the texts.
 */
const Line = ({ text }: { text: string }) => (
  <TheText variant="body1" color="white" align="center">
    {text}
  </TheText>
);

const styles = StyleSheet.create({ loading: { marginTop: 48 } });
