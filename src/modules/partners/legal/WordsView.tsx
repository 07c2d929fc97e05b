import { Text } from 'react-native';
import { openBrowser } from '../openBrowser';
import type { Words } from './document';
import { inPlace } from './inPlace';
import { styles } from './styles';

/** What a text says, with the bold parts and those that open an address. */
export const WordsView = ({ words }: { words: Words }) =>
  inPlace(words, (piece) => {
    if (typeof piece === 'string') return piece;
    if ('bold' in piece) return <Text style={styles.textMedium}>{piece.bold}</Text>;
    return (
      <Text
        accessibilityRole="link"
        style={styles.textLink}
        onPress={() => openBrowser(piece.address)}
      >
        {piece.link}
      </Text>
    );
  });
