import { Text, type TextProps } from 'react-native';
import { theme } from '@/theme';

const { text, tone: tones } = theme.v2;

export interface VornaTextProps extends TextProps {
  kind?: keyof typeof text;
  tone?: keyof typeof tones;
  centred?: boolean;
}

/** A text of the new interface, by its role and what its colour says. Titles are headers for everybody. */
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
    style={[text[kind], { color: tones[tone] }, centred && centre, style]}
  />
);

const isHeader = (kind: string) => ['title', 'header', 'section'].includes(kind);

const centre = { textAlign: 'center' } as const;
