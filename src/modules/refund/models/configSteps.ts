import type { CurrentRefund } from '@/records/refund';

/** A step in the list of what a request needs. */
export type RefundStep = {
  readonly stepNumber: number;
  readonly label: string;
  readonly description: string;
  readonly completed: boolean;
  /** Whether the step is the next one. Completed steps can be opened, too. */
  readonly enabled: boolean;
  readonly onPress: () => void;
};

type StepName = 'motive' | 'invoicePhoto' | 'invoiceData' | 'prescriptionsPhoto';

/** The four steps of a request. Each can be opened when the step before is done. */
export function configSteps(
  { motive, invoicePhoto, invoiceData, prescriptionsPhoto }: Partial<CurrentRefund>,
  actions: Readonly<Record<StepName, () => void>>,
): readonly RefundStep[] {
  const texts = [
    {
      name: 'motive',
      status: motive?.status,
      open: 'Motivos',
      done: [motive?.description, 'Motivo'],
    },
    {
      name: 'invoicePhoto',
      status: invoicePhoto?.status,
      open: 'Fotos cupom fiscal',
      done: ['Anexado', 'Fotos cupom fiscal'],
    },
    {
      name: 'invoiceData',
      status: invoiceData?.status,
      open: 'Dados da farmácia e produtos',
      done: [invoiceData?.establishment.name, 'Dados da farmácia e produtos'],
    },
    {
      name: 'prescriptionsPhoto',
      status: prescriptionsPhoto?.status,
      open: 'Fotos da receita',
      done: ['Anexado', 'Fotos receita'],
    },
  ] as const;
  return texts.map(({ name, status, open, done: [label, description] }, at) => {
    const completed = status === 'DONE';
    const isItsTurn = at === 0 || texts[at - 1]?.status === 'DONE';
    return {
      stepNumber: at + 1,
      label: completed ? (label ?? '') : open,
      description: completed ? description : '',
      completed,
      enabled: !completed && isItsTurn,
      onPress: actions[name],
    };
  });
}
