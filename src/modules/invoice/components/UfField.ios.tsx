import { InvoiceField } from './InvoiceField';
import type { UfFieldProps } from './UfField';

/** The field for the state. On iPhones the user types it. */
export const UfField = ({ onChange, ...field }: UfFieldProps) => (
  <InvoiceField
    label="UF"
    placeholder="UF"
    autoCapitalize="characters"
    onChange={(uf) => onChange(uf.toUpperCase())}
    {...field}
  />
);
