/*
 * Draws a line of text that acts as a button.
 */
import { Pressable, StyleSheet } from 'react-native';
import { TheText } from '@/components/TheText';

interface LinkProps {
  label: string;
  onPress: () => void;
  accessibilityLabel?: string;
  testID?: string;
}

/**
 * The label is taken out first, because the rest is spread onto the Pressable, including `onPress`
 * and the test ID.
 */
export const Link = ({ label, ...press }: LinkProps) => (
  <Pressable
    accessibilityRole="button"
    {...press}
    style={({ pressed }) => [styles.link, pressed && styles.pressed]}
  >
    <TheText color="textSecondary">{label}</TheText>
  </Pressable>
);

const styles = StyleSheet.create({
  link: { minHeight: 48, justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
