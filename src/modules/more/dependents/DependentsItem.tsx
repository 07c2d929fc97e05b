/*
 * Draws a pressable heading with the avatar and the name, followed by four labelled values. Each
 * value has a visible form, with `---` where there is nothing to show, and a separate spoken form
 * for screen readers. A press is only passed on to the parent, which decides what opens.
 */
import CreditCard from 'lucide-react-native/icons/credit-card';
import { Pressable, StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import type { UserCard } from '@/services/beneficiary';
import { cpfFormat, phoneFormat } from '@/services/brazil';
import { theme } from '@/theme';
import { MemberAvatar } from './MemberAvatar';

interface DependentsItemProps {
  item: UserCard;
  /** Called when the user presses the name, to show the member's card. */
  handleOnPress: () => void;
  /**
   * True by default, which suits a list of members. The screen with a single member passes false.
   */
  showSeparator?: boolean;
}

/** Shows one family member's data. A press on the name opens the card. */
export const DependentsItem = ({
  item,
  handleOnPress,
  showSeparator = true,
}: DependentsItemProps) => {
  // `||` and not `??`, so that an empty string turns into the dashes too. This value is only
  // spoken; the visible number goes through phoneFormat below.
  const phone = item.phoneNumber || '---';
  const mail = item.mail || '---';
  return (
    <View style={[styles.item, showSeparator && styles.separator]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={item.name}
        accessibilityHint={item.name}
        onPress={handleOnPress}
        style={({ pressed }) => [styles.head, pressed && styles.pressed]}
      >
        <MemberAvatar initials={item.initials} />
        <VornaText kind="section" accessibilityRole="none" style={styles.name}>
          {item.name}
        </VornaText>
        <CreditCard size={24} color={palette.primaryVorna.key} />
      </Pressable>
      <Datum label="Empresa" value={item.companyName || '---'} spoken={item.companyName} />
      <Datum
        label="CPF"
        value={cpfFormat(item.cpf) || '---'}
        spoken={`O CPF é ${item.cpf}`}
        hint={`O CPF é  ${item.cpf}`}
      />
      <Datum
        label="Telefone"
        value={phoneFormat(item.phoneNumber) || '---'}
        spoken={`O telefone é ${phone}`}
        hint={`O telefone é  ${phone}`}
      />
      <Datum label="E-mail" value={mail} spoken={`O email é ${mail}`} hint={`O email é  ${mail}`} />
    </View>
  );
};

interface DatumProps {
  label: string;
  /**
   * The text on the screen. Callers put in the dashes for a missing value, since Datum adds none.
   */
  value: string;
  /**
   * Null and undefined both end as an undefined label. The company row relies on this when the
   * member has no company name.
   */
  spoken?: string | null;
  hint?: string;
}

const Datum = ({ label, value, spoken, hint }: DatumProps) => (
  <View style={styles.datum}>
    <VornaText kind="secondary" tone="quiet" accessibilityLabel={label} accessibilityHint={label}>
      {label}
    </VornaText>
    <VornaText accessibilityLabel={spoken ?? undefined} accessibilityHint={hint}>
      {value}
    </VornaText>
  </View>
);

const { palette, border, space } = theme.v2;

/**
 * `flex: 1` on the name gives it the width left between the avatar and the card icon, so the icon
 * sits at the right edge.
 */
const styles = StyleSheet.create({
  item: { gap: space.md, paddingVertical: space.lg },
  separator: { borderBottomWidth: border.width.hairline, borderBottomColor: palette.neutral[200] },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  pressed: { opacity: 0.72 },
  name: { flex: 1 },
  datum: { gap: 2 },
});
