import { InvoiceField } from './InvoiceField';
import type { UfFieldProps } from './UfField';

/** The field for the state. On iPhones the user types it. */
export const UfField = (field: UfFieldProps) => (
  <InvoiceField label="UF" placeholder="UF" {...field} />
);
