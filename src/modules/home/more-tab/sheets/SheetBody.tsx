/*
 * Lays out the content of a sheet and puts its buttons underneath, each as wide as the body. Order
 * decides the look: the first button is filled and later ones are outlined. Labels double as keys,
 * so they must differ within a sheet.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TheButton } from '@/components/TheButton';

interface SheetBodyProps {
  children: ReactNode;
  /** The filled button, and the outlined one below it. */
  buttons?: SheetButtons;
}

export type SheetButtons = readonly SheetButton[];

type SheetButton = {
  label: string;
  onPress: () => void;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
};

/** The text of a sheet, above its two buttons. */
export const SheetBody = ({ children, buttons = NO_BUTTONS }: SheetBodyProps) => (
  <View style={styles.body}>
    {children}
    {buttons.map(({ label, ...button }, place) => (
      <TheButton
        key={label}
        {...button}
        variant={place === 0 ? 'contained' : 'outlined'}
        color="primary"
        size="large"
        fullWidth
      >
        {label}
      </TheButton>
    ))}
  </View>
);

/**
 * Read only at render, so it may stand below the component.
 */
const NO_BUTTONS: SheetButtons = [];

const styles = StyleSheet.create({ body: { gap: 16, paddingHorizontal: 24 } });
