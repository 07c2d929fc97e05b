import { theme } from '@/theme';

const { supportWarning, supportSucess, supportDanger, neutral } = theme.v2.palette;

/** How a request of the health incentive stands: in words, and in the colours that go with them. */
type IncentiveStatus = {
  readonly title: string;
  readonly ground: string;
  readonly color: string;
  /** Of its pictogram, where that differs from the words. */
  readonly pictogram?: string;
  /** Of the reasons for what was decided; without it none are shown. */
  readonly reason?: string;
  /** Nobody knows yet what it will bring. */
  readonly isInAnalysis?: true;
  /** It will not come, or no longer. */
  readonly isLost?: true;
};

const pending = { ground: supportWarning[0], color: supportWarning[600] };
const approved = { ground: supportSucess[0], color: supportSucess[600] };

const refused: IncentiveStatus = {
  title: 'Incentivo reprovado',
  ground: supportDanger[0],
  // Step 600 can't be read on this ground, but the pictogram can be seen.
  color: supportDanger[700],
  pictogram: supportDanger[600],
  reason: supportDanger[700],
  isLost: true,
};

const statuses: { readonly [status: string]: IncentiveStatus | undefined } = {
  requested: { title: 'Incentivo solicitado', ...pending },
  in_analysis: { title: 'Incentivo em análise', ...pending, isInAnalysis: true },
  in_manual_analysis: { title: 'Incentivo em análise', ...pending, isInAnalysis: true },
  approved: { title: 'Incentivo aprovado', ...approved },
  partially_approved: {
    title: 'Incentivo parcialmente aprovado',
    ...approved,
    // Nor can the given 400, on white.
    reason: supportWarning[600],
  },
  rejected: refused,
  error: refused,
  expired: {
    title: 'Incentivo expirado',
    ground: neutral[200],
    color: neutral[800],
    isLost: true,
  },
};

/** Nothing for a status that the app does not know. */
export const incentiveStatus = (status: string | null | undefined) => statuses[status ?? ''];
