import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/Avatar';
import { TheText } from '@/components/TheText';
import { allFirstLettersUpperCase, initials } from '@/services/text';
import { type getColor, theme } from '@/theme';

export interface Account {
  id?: string;
  name: string;
  companyName: string;
  isHolder?: boolean;
  color?: ReturnType<typeof getColor>;
}

export interface AccountItemProps {
  account: Account;
  onPress?: () => void;
}

/** A card for one of the person's profiles. */
export const AccountItem = memo(function AccountItem({ account, onPress }: AccountItemProps) {
  const { name, companyName, isHolder = false, color } = account;
  const role = isHolder ? 'Titular' : 'Dependente';
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="choose-account-screen-account-item"
      accessibilityHint={`${name}, ${role}, ${companyName}`}
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <View style={styles.avatar}>
        <Avatar size="medium" color={color} label={initials(name).toUpperCase()} />
      </View>
      <View style={styles.texts}>
        <TheText color="textSecondary" weight="medium" numberOfLines={1}>
          {allFirstLettersUpperCase(name)}
        </TheText>
        <TheText variant="body2" color="textSecondary">
          {role}
        </TheText>
        <TheText variant="body3" numberOfLines={1} style={styles.company}>
          {companyName}
        </TheText>
      </View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  card: {
    minHeight: 97,
    paddingVertical: 12,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 4,
    backgroundColor: theme.palette.common.white,
  },
  pressed: { opacity: 0.72 },
  avatar: { paddingHorizontal: 16 },
  texts: { flex: 1, gap: 2, paddingRight: 16 },
  company: { width: '75%' },
});
