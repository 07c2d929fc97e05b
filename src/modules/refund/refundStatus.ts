/** The texts and colours of the statuses. Unknown statuses use the first entry. */
export const refundStatus = {
  deny: { label: 'REPROVADO', value: 'deny', color: '#E94130', width: 92 },
  processing: { label: 'EM ANÁLISE', value: 'processing', color: '#FFA31A', width: 92 },
  done: { label: 'APROVADO', value: 'done', color: '#73C53F', width: 92 },
  partial_done: {
    label: 'PARCIALMENTE APROVADO',
    value: 'partial_done',
    color: '#73C53F',
    width: 160,
  },
} as const;

export type RefundStatus = keyof typeof refundStatus;
