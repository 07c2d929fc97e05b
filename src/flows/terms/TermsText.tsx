/*
 * Lays out an icon, a title, a text and a sentence with two links in it. The sentence is a
 * wrapping row of separate pieces, so that each link has its own press area and role; a piece that
 * doesn't fit moves to the next line. A press hands the name of the notice to `onRead`.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';

/**
 * `FacialTermsForm` uses these names as keys of `terms`, so a new one needs an entry there too.
 */
export type Notice = 'usage' | 'privacy';

export interface TermsTextProps {
  icon: ReactNode;
  title: string;
  text: string;
  /** The sentence before and after the names of the two documents. */
  before: string;
  /**
   * Exactly '.' is drawn right behind the last link; other text keeps the gap of a word.
   */
  after: string;
  onRead: (notice: Notice) => void;
}

/** The text above the button that accepts terms, with links to read them. */
export const TermsText = ({ icon, title, text, before, after, onRead }: TermsTextProps) => {
  return (
    <View style={styles.content}>
      <View style={styles.icon}>{icon}</View>
      <VornaText kind="title" centred>
        {title}
      </VornaText>
      <VornaText tone="quiet" centred>
        {text}
      </VornaText>
      <View style={styles.sentence}>
        <VornaText tone="quiet" centred>
          {before}
        </VornaText>
        <DocumentLink label="Termos de uso" onPress={() => onRead('usage')} />
        <VornaText tone="quiet">e</VornaText>
        <DocumentLink label="Política de Privacidade" onPress={() => onRead('privacy')} />
        <VornaText tone="quiet" centred style={after === '.' && styles.fullStop}>
          {after}
        </VornaText>
      </View>
    </View>
  );
};

/**
 * Can be pressed up to 12 points outside its text, which alone would be a low target.
 */
const DocumentLink = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable
    accessibilityRole="link"
    accessibilityLabel={label}
    onPress={onPress}
    hitSlop={12}
    style={({ pressed }) => pressed && styles.pressed}
  >
    <VornaText kind="action" tone="link" style={styles.link}>
      {label}
    </VornaText>
  </Pressable>
);

/**
 * Stands in for the spaces between the pieces of the sentence. The full stop takes it back with
 * its margin: 4 - 4 leaves 0.
 */
const WORD_GAP = 4;

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingBottom: 8, gap: 16 },
  icon: { marginBottom: 8 },
  sentence: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: WORD_GAP,
  },
  fullStop: { marginLeft: -WORD_GAP },
  link: { textDecorationLine: 'underline' },
  pressed: { opacity: 0.72 },
});
