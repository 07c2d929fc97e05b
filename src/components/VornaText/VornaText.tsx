/*
 * Renders text whose look is chosen by two names, one for the type style and one for the colour,
 * both taken from the theme. The caller's `style` is applied last and wins.
 */
import type { Ref } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';
import { theme } from '@/theme';

export interface VornaTextProps extends TextProps {
  kind?: keyof typeof kinds;
  tone?: keyof typeof tones;
  centred?: boolean;
  ref?: Ref<Text>;
}

/** The text of the new interface. Screen readers announce titles as headings. */
export const VornaText = ({
  kind = 'body',
  tone = 'plain',
  centred,
  style,
  ...rest
}: VornaTextProps) => (
  <Text
    accessibilityRole={isHeader(kind) ? 'header' : undefined}
    {...rest}
    style={[kinds[kind], tones[tone], centred && styles.centred, style]}
  />
);

/**
 * The role comes before the other props, so a caller's own `accessibilityRole` replaces it.
 */
const isHeader = (kind: string) => ['title', 'header', 'section'].includes(kind);

/**
 * Has to stay above `kinds` and `tones`, which use these values as soon as the module loads.
 */
const { text, tone: color } = theme.v2;

const kinds = StyleSheet.create(text);

const tones = StyleSheet.create({
  plain: { color: color.plain },
  quiet: { color: color.quiet },
  hint: { color: color.hint },
  link: { color: color.link },
  failure: { color: color.failure },
  success: { color: color.success },
  inverse: { color: color.inverse },
});

const styles = StyleSheet.create({ centred: { maxWidth: '100%', textAlign: 'center' } });
