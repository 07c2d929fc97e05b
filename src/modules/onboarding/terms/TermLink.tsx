/*
 * Renders its children as a pressable link in a row, or nothing when `shown` is false. One label
 * goes to both the pressable and the text inside it.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';

interface TermLinkProps {
  children?: ReactNode;
  onPress?: () => void;
  shown?: boolean;
  /** The text for screen readers. */
  accessibleMessage?: string | null;
}

/** Opens a legal document. */
export const TermLink = ({
  children,
  onPress = () => undefined,
  shown = true,
  accessibleMessage = '',
}: TermLinkProps) => {
  if (!shown) return null;
  // Only `null` gets this fallback. An omitted prop is `undefined`, so it has already taken its
  // default in the parameter list.
  const label = accessibleMessage ?? 'termos de uso ou politica de privacidade';
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="link"
        accessibilityLabel={label}
        hitSlop={4}
        onPress={onPress}
        style={({ pressed }) => [styles.link, pressed && styles.pressed]}
      >
        <TheText color="primary" variant="body1" accessibilityLabel={label}>
          {children}
        </TheText>
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  link: { minHeight: 40, justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
