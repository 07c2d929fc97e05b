import type { StyleProp, TextStyle } from 'react-native';
import { type TextVariant, TheText } from '@/components/TheText';
import { linking } from '@/platform/linking';

interface TextLinkProps {
  /** Opened by a press; without an address the press runs `action`. */
  href?: string;
  action?: () => void;
  underline?: boolean;
  variant?: TextVariant;
  children: string;
  accessibilityLabel?: string;
  style?: StyleProp<TextStyle>;
}

/** A text that is pressed, on its own or within another one. */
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
