import BadgeDollarSign from 'lucide-react-native/icons/badge-dollar-sign';
import { theme } from '@/theme';

const { supportWarning, supportSucess, supportDanger, neutral } = theme.v2.palette;

type Look = {
  readonly title: string;
  readonly ground: string;
  readonly color: string;
  /** Of the reasons for what was decided; without it none are shown. */
  readonly reason?: string;
};

const pending = { ground: supportWarning[0], color: supportWarning[600] };
const approved = { ground: supportSucess[0], color: supportSucess[600] };
const refused: Look = {
  title: 'Incentivo reprovado',
  ground: supportDanger[0],
  // Step 600 can't be read on this ground.
  color: supportDanger[700],
  reason: supportDanger[700],
};

const looks: { readonly [status: string]: Look | undefined } = {
  requested: { title: 'Incentivo solicitado', ...pending },
  in_analysis: { title: 'Incentivo em análise', ...pending },
  in_manual_analysis: { title: 'Incentivo em análise', ...pending },
  approved: { title: 'Incentivo aprovado', ...approved },
  partially_approved: {
    title: 'Incentivo parcialmente aprovado',
    ...approved,
    // Nor can 400, on white.
    reason: supportWarning[600],
  },
  rejected: refused,
  error: refused,
  expired: { title: 'Incentivo expirado', ground: neutral[200], color: neutral[800] },
};

type Status = string | null | undefined;

const lookOf = (status: Status) => looks[status ?? ''];

export const returnBadgeColor = (status: Status) => lookOf(status)?.ground;

export const returnBadgeTexColor = (status: Status, isReason = false) =>
  isReason ? lookOf(status)?.reason : lookOf(status)?.color;

export const returnCorrectIcon = (status: Status) => (
  <BadgeDollarSign size={24} color={returnBadgeTexColor(status)} />
);

/** What an entry of the history says; an approval in part stands there as a plain one. */
export const historicTitle = (status: Status, current?: Status) =>
  lookOf(status === 'approved' && current === 'partially_approved' ? current : status)?.title;

export const isInAnalysis = (status: Status) =>
  status === 'in_analysis' || status === 'in_manual_analysis';

export const isApproved = (status: Status) =>
  status === 'approved' || status === 'partially_approved';

/** The incentive will not come, or no longer. */
export const isLost = (status: Status) =>
  status === 'rejected' || status === 'error' || status === 'expired';
