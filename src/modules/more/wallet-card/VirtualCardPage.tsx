import { StyleSheet, View } from 'react-native';
import { virtualCardAddress } from '@/flows/cards';
import { WebView } from '@/platform/web-view';
import { type CardData, monitoringCardChange, readCardData } from './cardData';

interface VirtualCardPageProps {
  token: string;
  onData: (data: CardData) => void;
  onError: () => void;
}

/** Loads the card issuer's web page out of sight, to read the card's number from it. */
export const VirtualCardPage = ({ token, onData, onError }: VirtualCardPageProps) => (
  <View
    style={styles.hidden}
    aria-hidden
    accessibilityElementsHidden
    importantForAccessibility="no-hide-descendants"
  >
    <WebView
      source={{ uri: virtualCardAddress(token) }}
      stayOnOrigin
      isPrivate
      scriptAfterLoad={monitoringCardChange}
      onMessage={(message) => {
        const data = readCardData(message);
        if (data) onData(data);
      }}
      onError={onError}
    />
  </View>
);

const styles = StyleSheet.create({
  hidden: { position: 'absolute', width: 0, height: 0, overflow: 'hidden', opacity: 0 },
});
