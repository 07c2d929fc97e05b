import { InvoiceField } from './InvoiceField';
import type { UfFieldProps } from './UfField';

/** The federative unit, typed. */
export const UfField = (field: UfFieldProps) => (
  <InvoiceField label="UF" placeholder="UF" {...field} />
);
