import type { StyleProp, TextStyle } from 'react-native';
import { type TextVariant, TheText } from '@/components/TheText';
import { linking } from '@/platform/linking';

interface TextLinkProps {
  /** The address that a press opens. Without an address the press calls `action`. */
  href?: string;
  action?: () => void;
  underline?: boolean;
  variant?: TextVariant;
  children: string;
  accessibilityLabel?: string;
  style?: StyleProp<TextStyle>;
}

/** A text that can be pressed, alone or within another text. */
export const TextLink = ({ href, action, variant = 'body3', ...text }: TextLinkProps) => (
  <TheText
    {...text}
    variant={variant}
    color="primary"
    fullWidth={false}
    accessibilityRole="link"
    onPress={() => (href ? void linking.open(href) : action?.())}
  />
);
