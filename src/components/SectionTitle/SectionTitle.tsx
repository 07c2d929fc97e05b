import { Pressable, StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';

export interface SectionTitleProps {
  children: string;
  /** A link at the right end, such as "Ver todos". */
  action?: { label: string; onPress: () => void; accessibilityLabel?: string };
}

export const SectionTitle = ({ children, action }: SectionTitleProps) => (
  <View style={styles.row}>
    <VornaText kind="section" style={styles.title}>
      {children}
    </VornaText>
    {action && (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={action.accessibilityLabel ?? action.label}
        onPress={action.onPress}
        hitSlop={14}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <VornaText kind="secondary" tone="link" style={styles.action}>
          {action.label}
        </VornaText>
      </Pressable>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  title: { flexShrink: 1 },
  action: { fontFamily: 'Roboto-Medium' },
  pressed: { opacity: 0.72 },
});
