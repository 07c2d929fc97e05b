/*
 * Draws one pressable card with an avatar of initials, the name, the role and, if there is one,
 * the company. The same three texts are joined into a single accessibility label, so the card is
 * announced as one item. The component is memoized and keeps no state; it renders again when the
 * reference of account or onPress changes.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/Avatar';
import { Surface } from '@/components/Surface';
import { VornaText } from '@/components/VornaText';
import { allFirstLettersUpperCase, initials } from '@/services/text';
import { theme } from '@/theme';

export interface Account {
  id?: string;
  name: string;
  /**
   * May be empty: the card then leaves out the company line, and filter(Boolean) keeps a stray
   * comma out of the label, as in "Ana Lima, Titular".
   */
  companyName: string;
  /**
   * When missing, it counts as false and the card says "Dependente".
   */
  isHolder?: boolean;
}

export interface AccountItemProps {
  account: Account;
  onPress?: () => void;
}

/** A card for one of the person's profiles. */
export const AccountItem = memo(function AccountItem({ account, onPress }: AccountItemProps) {
  const { companyName, isHolder = false } = account;
  const name = allFirstLettersUpperCase(account.name);
  const role = isHolder ? 'Titular' : 'Dependente';
  return (
    <Surface
      testID="choose-account-screen-account-item"
      accessibilityLabel={[name, role, companyName].filter(Boolean).join(', ')}
      onPress={onPress ?? nothing}
      style={styles.card}
    >
      <Avatar
        size="xxs-medium"
        bRadius={24}
        customTextColor={primaryVorna.key}
        customBackgroundColor={primaryVorna[950]}
        label={initials(account.name).toUpperCase()}
      />
      <View style={styles.texts}>
        <VornaText kind="strong">{name}</VornaText>
        <VornaText kind="secondary" tone="quiet">
          {role}
        </VornaText>
        {companyName ? (
          <VornaText kind="secondary" tone="quiet">
            {companyName}
          </VornaText>
        ) : null}
      </View>
      <ChevronRight size={16} color={neutral[600]} />
    </Surface>
  );
});

/**
 * Stands at module level so that a card without onPress gets the same function on each render.
 */
const nothing = () => undefined;

const { primaryVorna, neutral } = theme.v2.palette;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1 },
});
