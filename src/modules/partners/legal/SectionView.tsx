/*
 * Turns the blocks of a legal text's section into native views. Each block is drawn according to
 * its kind: words with bold parts or links go on to WordsView, and tables go to TableView.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { Block, Section } from './document';
import { inPlace } from './inPlace';
import { styles } from './styles';
import { TableView } from './TableView';
import { WordsView } from './WordsView';

/** Shows a section of a legal text. */
export const SectionView = memo(function SectionView({ section }: { section: Section }) {
  // The sections are module constants that keep their identity, so memo can skip them when the
  // page is drawn again.
  return <View>{inPlace(section, draw)}</View>;
});

/**
 * Has no default case, so a new kind of block also needs a case here or it would draw nothing.
 */
const draw = (block: Block) => {
  switch (block.kind) {
    case 'title':
    case 'heading':
      return (
        <Text
          accessibilityRole="header"
          style={block.kind === 'title' ? styles.title : styles.title2}
        >
          {block.text}
        </Text>
      );
    case 'statement':
      return <Text style={styles.textBoldUnderline}>{block.text}</Text>;
    case 'text':
      return (
        <Text style={styles.text}>
          <WordsView words={block.text} />
        </Text>
      );
    case 'clause':
      // Only the count of numbers matters, not their digits: "10.1." has two and stays at 0, while
      // "1.1.1." has three and gets 16.
      return (
        <Text style={[styles.text, { marginLeft: indentOf(block.number) }]}>
          {`${block.number} `}
          <WordsView words={block.text} />
        </Text>
      );
    case 'bullet':
      // The glyph and the words are separate texts in a row, so wrapped lines start below the
      // words and not below the glyph.
      return (
        <View style={styles.listItem}>
          <Text style={[styles.text, own.glyph]}>•</Text>
          <Text style={[styles.text, own.item]}>
            <WordsView words={block.text} />
          </Text>
        </View>
      );
    case 'table':
      return <TableView {...block} />;
  }
};

/** Gives a clause's indentation: 0 for "2.2.", 16 for "2.2.1.", 32 for "2.2.2.1." */
const indentOf = (number: string) => Math.max(0, (number.match(/\d+/g) ?? []).length - 2) * 16;

const own = StyleSheet.create({
  glyph: { marginHorizontal: 8 },
  item: { flex: 1 },
});
