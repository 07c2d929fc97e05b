/*
 * Gives family members the same avatar in the item rows and on the card pages; missing initials
 * become an empty label.
 */
import { Avatar } from '@/components/Avatar';
import { theme } from '@/theme';

const { primaryVorna } = theme.v2.palette;

/** A family member's initials in a circle. */
export const MemberAvatar = ({ initials }: { initials?: string | null }) => (
  <Avatar
    size="xxs-medium"
    bRadius={24}
    label={initials ?? ''}
    customBackgroundColor={primaryVorna[100]}
    customTextColor={primaryVorna.key}
  />
);
