import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { HelperText, TouchableRipple } from 'react-native-paper';
import { LiveMessage } from '@/components/LiveMessage';
import { onSpaceKey } from './onSpaceKey';

interface ChoiceRowProps {
  role: 'checkbox' | 'radio' | 'switch';
  checked: boolean;
  disabled: boolean;
  onPress: () => void;
  accessibilityLabel?: string;
  testID: string;
  /** The picture of the check box or radio button. */
  control: ReactNode;
  /** The text beside it. */
  children?: ReactNode;
  message?: string;
}

/** A choice with its text and error. Users can press the whole row, and screen readers read it as one. */
export const ChoiceRow = ({
  role,
  checked,
  disabled,
  onPress,
  accessibilityLabel,
  testID,
  control,
  children,
  message,
}: ChoiceRowProps) => (
  <View>
    <TouchableRipple
      accessibilityRole={role}
      accessibilityState={{ checked, disabled }}
      aria-checked={checked}
      accessibilityLabel={accessibilityLabel}
      disabled={disabled}
      onPress={onPress}
      {...onSpaceKey(onPress)}
      testID={testID}
      borderless
      style={styles.touchable}
    >
      <View style={styles.row}>
        {control}
        {children ? (
          <View style={[styles.label, disabled && styles.disabled]}>{children}</View>
        ) : null}
      </View>
    </TouchableRipple>
    {message ? (
      <LiveMessage spoken={message}>
        <HelperText type="error">{message}</HelperText>
      </LiveMessage>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  touchable: { borderRadius: 8 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingRight: 8 },
  label: { flexShrink: 1, paddingVertical: 4 },
  disabled: { opacity: 0.5 },
});
