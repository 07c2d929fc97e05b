/*
 * Draws the privacy policy followed by the terms of use as one scrolling text. Both are lists of
 * blocks, and `draw` picks the style of each block from its shape.
 */
import { StyleSheet, View } from 'react-native';
import { Screen, ScreenScroll } from '@/components/Screen';
import { TheText } from '@/components/TheText';
import { privacyPolicy } from './privacyPolicy';
import { termsOfUse } from './termsOfUse';
import type { TextBlock } from './types';

/** Shows the privacy policy and the terms of use. */
export const PolicyPrivacy = () => (
  <Screen>
    <ScreenScroll showsVerticalScrollIndicator={false}>
      <TheText variant="h4" accessibilityRole="header" style={styles.title}>
        Termo de Uso e Política de Privacidade
      </TheText>
      <View style={styles.text}>{[...privacyPolicy, ...termsOfUse].map(draw)}</View>
    </ScreenScroll>
  </Screen>
);

/**
 * The position serves as the key, which is stable because both texts are constants.
 */
function draw(block: TextBlock, place: number) {
  // Plain text must be handled first, since the `in` operator below throws on a string.
  if (typeof block === 'string') {
    return (
      <TheText key={place} variant="body2">
        {block}
      </TheText>
    );
  }
  if ('heading' in block) {
    return (
      <TheText key={place} weight="bold" accessibilityRole="header">
        {block.heading}
      </TheText>
    );
  }
  if ('emphasis' in block) {
    return (
      <TheText key={place} weight="bold" underline>
        {block.emphasis}
      </TheText>
    );
  }
  // Only lists are left here. The introduction and its items become one text with a line for each:
  // a lead with two items gives three lines.
  return (
    <TheText key={place} variant="body2">
      {[block.lead, ...block.items].join('\n')}
    </TheText>
  );
}

const styles = StyleSheet.create({
  title: { marginVertical: 16 },
  text: { gap: 12, paddingBottom: 32 },
});
