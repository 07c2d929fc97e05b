/*
 * Lists the questions as rows that open and close on their own. Each row keeps its own state, so
 * several answers can be open at once and opening one does not close another. The texts come from
 * the questions module, and each question is also the key of its row, so no two may be the same.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Page } from '@/components/Page';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import { questions } from './questions';

/** Questions about the programme. A press on a question shows its answer. */
export const IncentiveFaq = () => {
  return (
    <Page
      header={{
        title: 'Como funciona',
        titleAccessibilityHint: 'Tela de informações de como funciona o benefício de Vorna Tivaro',
      }}
      headerScrolls
      contentStyle={styles.page}
    >
      {questions.map((one) => (
        <Item key={one.question} {...one} />
      ))}
    </Page>
  );
};

/**
 * The answer is left out of the tree while closed, so screen readers cannot reach it. They learn
 * the state from the expanded flags instead.
 */
const Item = ({ question, answer }: (typeof questions)[number]) => {
  const [isOpen, setOpen] = useState(false);
  const Arrow = isOpen ? ChevronUp : ChevronDown;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ expanded: isOpen }}
      aria-expanded={isOpen}
      onPress={() => setOpen(!isOpen)}
      style={({ pressed }) => [styles.item, pressed && styles.pressed]}
    >
      <View style={styles.row}>
        <VornaText style={styles.question}>{question}</VornaText>
        <Arrow size={16} color={palette.neutral[700]} />
      </View>
      {isOpen && (
        <VornaText kind="secondary" tone="quiet">
          {answer}
        </VornaText>
      )}
    </Pressable>
  );
};

/**
 * Must come before the styles, which use space and border at load. The components read palette
 * only at render.
 */
const { palette, space, border } = theme.v2;

/**
 * The question's 90% width keeps room for the arrow.
 */
const styles = StyleSheet.create({
  page: { paddingTop: 0 },
  item: {
    gap: space.xs,
    paddingVertical: space.md,
    borderBottomWidth: border.width.hairline,
    borderBottomColor: palette.neutral[200],
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  question: { width: '90%' },
  pressed: { opacity: 0.72 },
});
