import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { theme } from '@/theme';

export type Notice = 'usage' | 'privacy';

interface TermsTextProps {
  icon: ReactNode;
  title: string;
  text: string;
  /** The sentence around the names of the two documents. */
  before: string;
  after: string;
  onRead: (notice: Notice) => void;
}

/** What a person is told before accepting terms, with the ways to read them. */
export const TermsText = ({ icon, title, text, before, after, onRead }: TermsTextProps) => {
  // On a short screen the text comes first.
  const hasRoom = useWindowDimensions().height >= 600;
  return (
    <View style={[styles.content, !hasRoom && styles.short]}>
      {hasRoom && <View style={styles.icon}>{icon}</View>}
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.text}>{text}</Text>
      <View style={styles.sentence}>
        <Text style={styles.text}>{before}</Text>
        <DocumentLink label="Termos de uso" onPress={() => onRead('usage')} />
        <Text style={styles.text}>e</Text>
        <DocumentLink label="Política de Privacidade" onPress={() => onRead('privacy')} />
        <Text style={[styles.text, after === '.' && styles.fullStop]}>{after}</Text>
      </View>
    </View>
  );
};

const DocumentLink = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable
    accessibilityRole="link"
    accessibilityLabel={label}
    onPress={onPress}
    hitSlop={12}
    style={({ pressed }) => pressed && styles.pressed}
  >
    <Text style={[styles.text, styles.link]}>{label}</Text>
  </Pressable>
);

const { palette, font } = theme.v2;

const WORD_GAP = 4;

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    paddingTop: 32,
    paddingBottom: 16,
    paddingHorizontal: 24,
    gap: 16,
  },
  short: { paddingTop: 16, gap: 12 },
  icon: { marginBottom: 8 },
  title: {
    fontFamily: font.family.ubuntu.bold,
    fontSize: font.size.title3,
    lineHeight: 30,
    color: palette.neutral[950],
    textAlign: 'center',
  },
  text: {
    fontFamily: font.family.regular,
    fontSize: font.size.body,
    lineHeight: 24,
    color: palette.neutral[700],
    textAlign: 'center',
  },
  sentence: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: WORD_GAP,
  },
  fullStop: { marginLeft: -WORD_GAP },
  link: {
    fontFamily: font.family.medium,
    color: palette.primaryVorna.key,
    textDecorationLine: 'underline',
  },
  pressed: { opacity: 0.6 },
});
