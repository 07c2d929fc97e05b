/*
 * Looks up the kind of a message in a table of icons with their colours, and draws the match in
 * one of three fixed sizes.
 */
import Ban from 'lucide-react-native/icons/ban';
import Check from 'lucide-react-native/icons/check';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import X from 'lucide-react-native/icons/x';
import { theme } from '@/theme';

const { palette } = theme;

const icons = {
  success: { Icon: Check, color: palette.primary.main },
  warn: { Icon: TriangleAlert, color: palette.warning.main },
  danger: { Icon: X, color: palette.error.main },
  cancel: { Icon: Ban, color: palette.error.main },
} as const;

/** "large" really is smaller than "medium". */
const sizes = { small: 15, medium: 40, large: 35 } as const;

/**
 * Follows the keys of the table, so a new kind only needs a new entry there.
 */
type MessageKind = keyof typeof icons;

export interface GetIconProps {
  type: MessageKind;
  size?: keyof typeof sizes;
}

/** The icon for a kind of message. Unknown kinds have none. */
export const GetIcon = ({ type, size = 'medium' }: GetIconProps) => {
  // The type adds `undefined` because a kind from outside the table can still arrive at run time.
  // Without the check below, reading `Icon` from it would throw.
  const known: (typeof icons)[MessageKind] | undefined = icons[type];
  return known ? <known.Icon size={sizes[size]} color={known.color} /> : null;
};
