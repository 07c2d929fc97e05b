import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import { Chip } from '@/components/Chip';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import { ufs } from '../ufs';

export interface UfFieldProps {
  value: string;
  onChange: (uf: string) => void;
}

/** The federative unit, chosen from a sheet. */
export const UfField = ({ value, onChange }: UfFieldProps) => {
  const [isOpen, setIsOpen] = useState(false);
  const choose = (uf: string) => {
    setIsOpen(false);
    onChange(uf);
  };
  return (
    <View>
      <VornaText kind="label" style={styles.label}>
        UFs
      </VornaText>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={value ? `UFs: ${value}` : 'UFs'}
        onPress={() => setIsOpen(true)}
        style={({ pressed }) => [styles.field, pressed && styles.pressed]}
      >
        <VornaText tone={value ? 'plain' : 'hint'}>{value || '--'}</VornaText>
        <ChevronDown size={16} color={palette.neutral[600]} />
      </Pressable>
      <BottomSheet
        show={isOpen}
        onClose={() => setIsOpen(false)}
        customBorderTopRadius={border.radius.xxl}
      >
        <View accessibilityRole="radiogroup" style={styles.options}>
          {['', ...ufs].map((uf) => (
            <Chip
              key={uf}
              label={uf || '--'}
              isSelected={uf === value}
              onPress={() => choose(uf)}
            />
          ))}
        </View>
      </BottomSheet>
    </View>
  );
};

const { border, palette, space } = theme.v2;

const styles = StyleSheet.create({
  label: { marginBottom: space.xs },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: space.md,
    borderWidth: border.width.hairline,
    borderColor: palette.neutral[600],
    borderRadius: border.radius.xs,
  },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: space.xs, paddingHorizontal: space.lg },
  pressed: { opacity: 0.72 },
});
