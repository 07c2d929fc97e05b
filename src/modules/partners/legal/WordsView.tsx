/*
 * Turns words into pieces of text: plain strings stay strings, and bold parts and links become
 * nested texts. There is no text element around the result, so the caller has to put it inside
 * one.
 */
import { Text } from 'react-native';
import { openBrowser } from '../openBrowser';
import type { Words } from './document';
import { inPlace } from './inPlace';
import { styles } from './styles';

/** Shows a text with its bold parts and its links. */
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
