import { theme } from '@/theme';

const { supportWarning, supportSucess, supportDanger, neutral } = theme.v2.palette;

/** The state of a request for the health incentive: its text and colours. */
type IncentiveStatus = {
  readonly title: string;
  readonly ground: string;
  readonly color: string;
  /** The colour of the pictogram, if it differs from that of the text. */
  readonly pictogram?: string;
  /** The colour of the reasons for the decision. Without it no reasons are shown. */
  readonly reason?: string;
  /** Whether the amount is not decided yet. */
  readonly isInAnalysis?: true;
  /** Whether the money will not be paid. */
  readonly isLost?: true;
};

const pending = { ground: supportWarning[0], color: supportWarning[600] };
const approved = { ground: supportSucess[0], color: supportSucess[600] };

const refused: IncentiveStatus = {
  title: 'Incentivo reprovado',
  ground: supportDanger[0],
  // The text needs a darker red than the pictogram to be readable on this background.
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
    // A lighter yellow could not be read on white.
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

/** Gives undefined for a status that the app doesn't know. */
export const incentiveStatus = (status: string | null | undefined) => statuses[status ?? ''];
