/*
 * Opens the address built from the token in a web view, injects a script after loading and passes
 * on the card data that the page's messages contain.
 */
import { StyleSheet } from 'react-native';
import { Inert } from '@/components/Inert';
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
  <Inert style={styles.hidden}>
    <WebView
      source={{ uri: virtualCardAddress(token) }}
      stayOnOrigin
      isPrivate
      scriptAfterLoad={monitoringCardChange}
      onMessage={(message) => {
        // Messages from which `readCardData` gets nothing are ignored and do not count as an
        // error.
        const data = readCardData(message);
        if (data) onData(data);
      }}
      onError={onError}
    />
  </Inert>
);

/**
 * The view has no size and is fully transparent, but it stays mounted, because the page has to
 * load and run its script.
 */
const styles = StyleSheet.create({
  hidden: { position: 'absolute', width: 0, height: 0, overflow: 'hidden', opacity: 0 },
});
