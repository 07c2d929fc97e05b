/*
 * Does for the new interface what BarCodeSearch does for the old one: it waits for the permission,
 * then shows the camera under the shared overlay. The two differ in their routes, their loading
 * sign and the Line that draws the overlay's texts.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { SafeArea } from '@/components/Screen';
import { VornaText } from '@/components/VornaText';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { BarCodeReader } from './BarCodeReader';
import { ScannerOverlay } from './ScannerOverlay';
import { useBarCodeSearch } from './useBarCodeSearch';

/** Reads the bar code of a medicine with the camera, in the new interface. */
export const BarCodeSearchVornaScreen = () => {
  const { navigate } = useNavigation();
  const { isReady, handlerEanTerm, close } = useBarCodeSearch('medications/search-vorna');
  // An empty list of permissions and a refused one both end here. After a refusal the hook itself
  // moves on to the search, so no message is needed.
  if (!isReady) {
    return (
      <SafeArea>
        <ActivityIndicator
          accessibilityLabel="Carregando"
          color={theme.v2.palette.primaryVorna.key}
          style={styles.loading}
        />
      </SafeArea>
    );
  }
  return (
    <BarCodeReader handlerEanTerm={handlerEanTerm}>
      <ScannerOverlay
        Line={Line}
        close={close}
        write={() => navigate('medications/write-bar-code-vorna')}
      />
    </BarCodeReader>
  );
};

/**
 * Kept at module level so that its identity stays the same between renders, as React remounts a
 * component whose type changes.
 */
const Line = ({ text }: { text: string }) => (
  <VornaText tone="inverse" centred>
    {text}
  </VornaText>
);

const styles = StyleSheet.create({ loading: { marginTop: theme.v2.space.xxl } });
