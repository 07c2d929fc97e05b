/*
 * Renders the rules from data: a title of several lines, then sections with a heading and
 * paragraphs. A paragraph is either a string or a group of cases, which become rows numbered (i),
 * (ii) and so on. Both kinds of text go through Paragraph, which puts certain names in strong
 * type.
 */
import { StyleSheet, View } from 'react-native';
import { Page } from '@/components/Page';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import { names, sections, title } from './rules';

/** The programme's rules, which people accept when they join. */
export const IncentiveTerms = () => {
  return (
    <Page
      header={{
        title: 'Regulamento',
        titleAccessibilityHint: 'Tela de regulamento do incentivo saúde e bem-estar',
        showBorderBottom: false,
      }}
      contentStyle={styles.page}
    >
      <VornaText kind="section" centred>
        {title.join('\n')}
      </VornaText>
      {sections.map(({ heading, paragraphs }) => (
        <View key={heading} style={styles.section}>
          <VornaText kind="strong" accessibilityRole="header" style={styles.heading}>
            {heading.toUpperCase()}
          </VornaText>
          {paragraphs.map((paragraph) =>
            typeof paragraph === 'string' ? (
              <Paragraph key={paragraph} text={paragraph} />
            ) : (
              paragraph.cases.map((text, position) => (
                <View key={text} style={styles.case}>
                  <VornaText tone="quiet" style={styles.number}>
                    ({numerals[position]})
                  </VornaText>
                  <Paragraph text={text} />
                </View>
              ))
            ),
          )}
        </View>
      ))}
    </Page>
  );
};

/**
 * Covers five cases in a group; a longer group needs more numerals here.
 */
const numerals = ['i', 'ii', 'iii', 'iv', 'v'];

/**
 * The brackets make split keep the names it finds. Names go in unescaped, so they must hold no
 * special pattern characters.
 */
const namesIn = new RegExp(`(${names.join('|')})`);

/**
 * Names land at the odd positions: "a X b" with the name X gives "a ", "X", " b". A text that
 * starts with a name yields an empty first part, so the rule still holds.
 */
const Paragraph = ({ text }: { text: string }) => (
  <VornaText tone="quiet" style={styles.paragraph}>
    {text.split(namesIn).map((part, position) =>
      position % 2 === 1 ? (
        // biome-ignore lint/suspicious/noArrayIndexKey: the text never changes
        <VornaText key={position} kind="strong" tone="quiet">
          {part}
        </VornaText>
      ) : (
        part
      ),
    )}
  </VornaText>
);

const { space } = theme.v2;

const styles = StyleSheet.create({
  page: { gap: space.xl },
  section: { gap: space.sm },
  heading: { textDecorationLine: 'underline' },
  paragraph: { flexShrink: 1, textAlign: 'justify' },
  case: { flexDirection: 'row' },
  number: { flexShrink: 0, width: 40 },
});
