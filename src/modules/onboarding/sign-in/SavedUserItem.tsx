/*
 * Draws one saved account as a pressable card with initials, name and login. It keeps no state: a
 * press hands the whole account back to the list's `handleLogin`.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, type PressableProps, StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/Avatar';
import { VornaText } from '@/components/VornaText';
import type { SavedAccount } from '@/services/saved-accounts';
import { allFirstLettersUpperCase, initials } from '@/services/text';
import { theme } from '@/theme';

/**
 * Only the label and the hint come from outside; the role is fixed to "button" and set after the
 * spread.
 */
interface SavedUserItemProps
  extends Pick<PressableProps, 'accessibilityLabel' | 'accessibilityHint'> {
  user: SavedAccount;
  /** The account's position in the list. */
  index: number;
  handleLogin: (user: SavedAccount) => void;
}

/**
 * The avatar's colour alternates with the position: 0 is primary, 1 secondary, 2 primary again. It
 * belongs to the place in the list, so an account may change colour when the list changes.
 */
export const SavedUserItem = ({
  user,
  index,
  handleLogin,
  ...accessibility
}: SavedUserItemProps) => (
  <Pressable
    {...accessibility}
    accessibilityRole="button"
    onPress={() => handleLogin(user)}
    style={({ pressed }) => [styles.card, pressed && styles.pressed]}
  >
    <Avatar
      size="small-medium"
      bRadius={20}
      color={index % 2 === 0 ? 'primary' : 'secondary'}
      label={initials(user.name).toLowerCase()}
    />
    <View style={styles.texts}>
      <VornaText kind="action" numberOfLines={1}>
        {allFirstLettersUpperCase(user.name)}
      </VornaText>
      <VornaText kind="secondary" tone="quiet" numberOfLines={1}>
        {user.login}
      </VornaText>
    </View>
    <ChevronRight size={16} color={palette.neutral[900]} />
  </Pressable>
);

const { palette, border } = theme.v2;

/**
 * The height is a minimum, so larger system text can stretch the card. `flex: 1` on the texts
 * pushes the arrow to the right edge and cuts long names to the space left.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 77,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderWidth: border.width.hairline,
    borderColor: palette.primaryVorna.key,
    borderRadius: border.radius.sm,
    backgroundColor: palette.neutral.white,
  },
  pressed: { opacity: 0.72 },
  texts: { flex: 1 },
});
