/*
 * Lists the frequent questions, each as a row that unfolds its answer when pressed. The entries
 * come from the questions module, and each row keeps its own open state. Opening one therefore
 * leaves the others as they are.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { memo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import { type Question, questions } from './questions';
import { Section } from './Section';

const { palette, border, space } = theme.v2;

export const AskedQuestionsSection = memo(function AskedQuestionsSection() {
  return (
    <Section title="Dúvidas frequentes">
      <View>
        {questions.map((question) => (
          <Item key={question.id} {...question} />
        ))}
      </View>
    </Section>
  );
});

/**
 * The answer is rendered only while the row is open. The open state is also given to screen
 * readers, since the arrow alone would tell them nothing.
 */
const Item = ({ question, answer }: Question) => {
  const [isOpen, setIsOpen] = useState(false);
  // The capital letter is needed: JSX would take a lower-case name for a built-in element instead
  // of this variable.
  const Arrow = isOpen ? ChevronUp : ChevronDown;
  return (
    <View style={styles.item}>
      <Pressable
        accessibilityRole="button"
        accessibilityState={{ expanded: isOpen }}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={({ pressed }) => [styles.header, pressed && styles.pressed]}
      >
        <VornaText style={styles.question}>{question}</VornaText>
        <Arrow size={16} color={palette.neutral[700]} />
      </Pressable>
      {isOpen && (
        <VornaText kind="secondary" tone="hint" style={styles.answer}>
          {answer}
        </VornaText>
      )}
    </View>
  );
};

/**
 * The question takes 90% of the row at most, which keeps a long one from pushing the arrow out.
 */
const styles = StyleSheet.create({
  item: { borderBottomWidth: border.width.hairline, borderBottomColor: palette.neutral[300] },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: space.lg,
  },
  question: { width: '90%' },
  answer: { paddingBottom: space.lg },
  pressed: { opacity: 0.72 },
});
