import { useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { theme } from '@/theme';
import { type Block, readHtml } from './readHtml';

interface HtmlTextProps {
  /** HTML with paragraphs, headings, lists, bold and italic text. */
  html: string;
  accessibilityLabel?: string;
}

/** Shows HTML as text of the app. Scripts in it don't run, and nothing is loaded from the web. */
export const HtmlText = ({ html, accessibilityLabel }: HtmlTextProps) => {
  const blocks = useMemo(() => readHtml(html), [html]);
  return (
    <View accessibilityLabel={accessibilityLabel} style={styles.text}>
      {blocks.map((block, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the blocks of one text never change places
        <Paragraph key={index} {...block} />
      ))}
    </View>
  );
};

const Paragraph = ({ spans, marker, depth }: Block) => (
  <View style={[styles.row, { paddingLeft: 16 * Math.max(0, depth - 1) }]}>
    {depth > 0 && <Text style={[styles.words, styles.marker]}>{marker}</Text>}
    <Text style={[styles.words, styles.fill]}>
      {spans.map(({ text, bold, italic }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: as above
        <Text key={index} style={[bold && styles.bold, italic && styles.italic]}>
          {text}
        </Text>
      ))}
    </Text>
  </View>
);

const { palette, font } = theme.v2;

const styles = StyleSheet.create({
  text: { gap: 12 },
  row: { flexDirection: 'row' },
  words: {
    fontFamily: font.family.regular,
    fontSize: font.size.body,
    lineHeight: 24,
    color: palette.neutral.black,
  },
  fill: { flex: 1 },
  marker: { minWidth: 24, paddingRight: 8 },
  bold: { fontFamily: font.family.bold },
  italic: { fontStyle: 'italic' },
});
