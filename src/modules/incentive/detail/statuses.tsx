/*
 * Turns a status into what the detail screen shows for it: colours, icon and title. All of these
 * come from one lookup in the benefits service, and a status it doesn't know gives undefined
 * rather than an error.
 */
import BadgeDollarSign from 'lucide-react-native/icons/badge-dollar-sign';
import { incentiveStatus } from '@/services/benefits';

type Status = string | null | undefined;

export const returnBadgeColor = (status: Status) => incentiveStatus(status)?.ground;

export const returnBadgeTexColor = (status: Status, isReason = false) =>
  isReason ? incentiveStatus(status)?.reason : incentiveStatus(status)?.color;

export const returnCorrectIcon = (status: Status) => {
  const look = incentiveStatus(status);
  // A status without a colour of its own for the icon uses the colour of its text.
  return <BadgeDollarSign size={24} color={look?.pictogram ?? look?.color} />;
};

/** The text for a status. The history calls a partial approval "approved", so `current` is needed, too. */
export const historicTitle = (status: Status, current?: Status) =>
  incentiveStatus(status === 'approved' && current === 'partially_approved' ? current : status)
    ?.title;

/**
 * Partial approval counts as approval here, which is what lets the summary show an expiry date for
 * both.
 */
export const isApproved = (status: Status) =>
  status === 'approved' || status === 'partially_approved';
