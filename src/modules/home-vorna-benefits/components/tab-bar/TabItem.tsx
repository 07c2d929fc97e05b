/*
 * Draws one tab from its look and tells by colour, fill and line whether it is open. It holds no
 * state: the tab bar decides about the focus and handles the presses.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import type { TabLook } from './tabLooks';

const { palette, space } = theme.v2;

type Props = TabLook & { hasFocus: boolean; onPress: () => void; onLongPress: () => void };

/** A tab. The open tab has a line above it, a filled icon and a darker label. */
export const TabItem = ({ label, accessibilityLabel, Icon, hasFocus, ...actions }: Props) => {
  // The same colour goes to the icon's outline only. The label gets its darker or quieter look
  // from the tone.
  const color = hasFocus ? palette.primaryVorna.key : palette.neutral[700];
  return (
    <Pressable
      {...actions}
      accessibilityRole="tab"
      accessibilityLabel={accessibilityLabel}
      aria-selected={hasFocus}
      style={({ pressed }) => [styles.tab, pressed && styles.pressed]}
    >
      <View style={[styles.line, hasFocus && styles.focused]} />
      <Icon size={24} color={color} fill={hasFocus ? palette.primaryVorna[100] : 'none'} />
      <VornaText
        kind="caption"
        tone={hasFocus ? 'plain' : 'quiet'}
        numberOfLines={1}
        maxFontSizeMultiplier={1.2}
      >
        {label}
      </VornaText>
    </Pressable>
  );
};

/**
 * The line is laid out absolutely in every tab and merely gets a colour in the open one, so a
 * change of tab moves neither icon nor label.
 */
const styles = StyleSheet.create({
  // With the bar's hairline, 80.
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.xs, minHeight: 79 },
  pressed: { opacity: 0.72 },
  line: {
    position: 'absolute',
    top: 0,
    width: '90%',
    height: 1,
  },
  focused: { backgroundColor: palette.primaryVorna.key },
});
