import type { CycleEdge } from '@/records/statement';
import { now, readDate } from '@/services/dates';

/** The texts with which the statements describe a cycle. */
export type CycleTexts = {
  /** The month of the cycle's last day, in lower case. */
  readonly month: string;
  readonly year: string;
  /** "DD/MM/YY". */
  readonly begin: string;
  readonly end: string;
  readonly isClosed: boolean;
  readonly description: 'Ciclo atual' | 'Ciclo fechado';
};

/** Describes a cycle. For a card without cycles it describes today's. */
export function describeCycle(cycle: CycleEdge | undefined, position: number): CycleTexts {
  const today = now();
  const starts = readDate(cycle?.node?.starts) ?? today;
  const ends = readDate(cycle?.node?.ends) ?? today;
  const isClosed = position > 0;
  return {
    month: ends.format('MMMM'),
    year: ends.format('YYYY'),
    begin: starts.format('DD/MM/YY'),
    end: ends.format('DD/MM/YY'),
    isClosed,
    description: isClosed ? 'Ciclo fechado' : 'Ciclo atual',
  };
}
