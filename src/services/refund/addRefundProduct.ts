import { RefundSchema, withDatabase, withKey } from '@/services/database';

type RefundProduct = {
  readonly id?: string | null;
  readonly name?: string | null;
  readonly description?: string | null;
  readonly industry?: string | null;
  readonly isGeneric: boolean;
  /** On the preferred list. */
  readonly benefits?: boolean | null;
  readonly quantity: number;
  /** In reais. */
  readonly unitValue: number;
};

/**
 * Adds a product to the purchase of the refund request that is being filled in on this phone. Gives
 * true once it is kept there.
 */
export const addRefundProduct = ({ quantity, unitValue, ...product }: RefundProduct) =>
  withDatabase(async (database) => {
    await database.write(async (writer) => {
      const [refund] = await writer.find(RefundSchema, {
        filter: 'status = $0',
        values: ['CREATING'],
      });
      if (!refund?.invoiceData) throw new Error('No refund request is being filled in');

      const { info, products, ...invoiceData } = refund.invoiceData;
      const added = {
        ...product,
        prescriptionUUID: [],
        quantity,
        unitValue: toCents(unitValue),
        totalValue: toCents(unitValue * quantity),
      };
      const all = [...products, added];
      const total = all.reduce((sum, { totalValue }) => sum + (totalValue ?? 0), 0);
      await writer.update(RefundSchema, withKey(RefundSchema, refund.uuid), {
        invoiceData: {
          ...invoiceData,
          info: { ...info, totalRefundValue: toCents(total) },
          products: all,
        },
      });
    });
    return true;
  });

const toCents = (value: number) => Math.round(value * 100) / 100;
