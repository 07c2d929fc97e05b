import { LabelledField } from '@/components/LabelledField';
import type { UfFieldProps } from './UfField';

/** Two letters, typed. */
export const UfField = ({ value, onChange }: UfFieldProps) => (
  <LabelledField
    label="UF"
    placeholder="UF"
    value={value}
    onChange={(typed) => onChange(typed.toUpperCase())}
    autoCapitalize="characters"
    maxLength={2}
  />
);
