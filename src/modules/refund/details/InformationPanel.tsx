/*
 * Lays out an icon and any content side by side in a rounded, coloured box.
 */
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';

interface InformationPanelProps {
  /**
   * A component and not an element, because the panel itself sets the size and colour of the icon.
   */
  Icon: ComponentType<{ size: number; color: string }>;
  children: ReactNode;
}

/** A piece of information about a request, beside an icon. */
export const InformationPanel = ({ Icon, children }: InformationPanelProps) => (
  <View style={styles.panel}>
    <View style={styles.icon}>
      <Icon size={24} color={theme.palette.primary.main} />
    </View>
    <View style={styles.text}>{children}</View>
  </View>
);

/**
 * The height is a minimum, so longer content makes the panel grow, and the icon stays centred
 * beside it.
 */
const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 64,
    marginHorizontal: 24,
    paddingVertical: 8,
    paddingRight: 16,
    borderRadius: 16,
    backgroundColor: theme.v2.palette.neutral[50],
  },
  icon: { width: 48, alignItems: 'center' },
  text: { flex: 1 },
});
