/*
 * Draws one profile as a pressable card with an avatar, the name, the role and, if known, the
 * company. The same values are joined into a single label, so a screen reader announces the card
 * as one button. The card keeps no state and reports a press without arguments; the parent knows
 * which profile it stands for.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/Avatar';
import { TheText } from '@/components/TheText';
import { allFirstLettersUpperCase, initials } from '@/services/text';
import { type getColor, theme } from '@/theme';

export interface Account {
  id?: string;
  name: string;
  /**
   * May be empty. The card then has no company line, and the spoken label leaves it out instead of
   * ending with a comma.
   */
  companyName: string;
  /**
   * If it is missing, the profile counts as a dependant and shows 'Dependente'.
   */
  isHolder?: boolean;
  color?: ReturnType<typeof getColor>;
}

interface AccountItemProps {
  account: Account;
  onPress?: () => void;
}

/** The card of a profile that the person can choose. */
export const AccountItem = memo(function AccountItem({ account, onPress }: AccountItemProps) {
  const { companyName, isHolder = false, color } = account;
  // This form of the name is both shown and spoken. The initials are taken from the unchanged
  // `account.name` and put in upper case separately.
  const name = allFirstLettersUpperCase(account.name);
  const role = isHolder ? 'Titular' : 'Dependente';
  return (
    <Pressable
      testID="choose-account-screen-account-item"
      accessibilityRole="button"
      accessibilityLabel={[name, role, companyName].filter(Boolean).join(', ')}
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <View style={styles.avatar}>
        <Avatar size="medium" color={color} label={initials(account.name).toUpperCase()} />
      </View>
      <View style={styles.texts}>
        <TheText color="textSecondary">{name}</TheText>
        <TheText variant="body2" color="textSecondary">
          {role}
        </TheText>
        {companyName ? (
          <TheText variant="body3" color="darkgrey" style={styles.company}>
            {companyName}
          </TheText>
        ) : null}
      </View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  card: {
    minHeight: 97,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 8,
    borderRadius: 4,
    backgroundColor: theme.palette.background.paper,
  },
  pressed: { opacity: 0.72 },
  avatar: { paddingHorizontal: 16 },
  texts: { flex: 1 },
  company: { width: '75%' },
});
