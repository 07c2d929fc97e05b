/*
 * Shows one family member as a column: initials and name, then labelled data, then the card tile
 * if there is a number. Phone and CPF are formatted here, just before they are shown. A press on
 * the tile goes up through `onCardPress` to the list, which knows the member's position.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Avatar } from '@/components/Avatar';
import { Hr } from '@/components/Hr';
import { TheText } from '@/components/TheText';
import type { UserCard } from '@/services/beneficiary';
import { cpfFormat, phoneFormat } from '@/services/brazil';
import { theme } from '@/theme';
import { VirtualCard } from './VirtualCard';

interface ItemDependentCardProps extends Partial<UserCard> {
  onCardPress?: () => void;
}

/** A family member's data and card in the old interface. */
export const ItemDependentCard = ({
  initials,
  name,
  cpf,
  phoneNumber,
  mail,
  companyName,
  cardNumber,
  onCardPress,
}: ItemDependentCardProps) => {
  // The 64 covers the list's padding of 16 on both sides and as much again inside the grey card. A
  // window of 360 gives a content width of 296; from 414 on it stays at 350.
  const { width } = useWindowDimensions();
  return (
    <View style={styles.card}>
      <View style={[styles.content, { width: Math.min(width - 64, 350) }]}>
        <View style={styles.head}>
          <Avatar size="medium" color="secondary" label={initials ?? ''} />
          <TheText variant="h4" align="center" accessibilityLabel={name}>
            {name}
          </TheText>
        </View>
        <Hr color={theme.palette.grey.main} />
        <Datum label="EMPRESA" value={companyName} />
        <Datum label="CPF" value={cpfFormat(cpf)} />
        <Datum label="Telefone" value={phoneFormat(phoneNumber)} />
        <Datum label="E-mail" value={mail ?? 'Nenhum email cadastrado'} />
        {cardNumber ? (
          <VirtualCard
            useSkeleton
            secondaryScreen
            cardLastNumbers={cardNumber}
            handleSetCardVisible={onCardPress}
          />
        ) : null}
      </View>
    </View>
  );
};

/**
 * Null, undefined and an empty string all show as '---', and the spoken label is then left unset.
 * An e-mail that is null or undefined never gets here as such, since the caller replaces it with a
 * sentence; an empty one does and shows the dashes.
 */
const Datum = ({ label, value }: { label: string; value?: string | null }) => (
  <View>
    <TheText variant="body3" accessibilityLabel={label} style={styles.label}>
      {label}
    </TheText>
    <TheText variant="h6" accessibilityLabel={value || undefined}>
      {value || '---'}
    </TheText>
  </View>
);

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    paddingVertical: 24,
    borderRadius: 8,
    backgroundColor: theme.palette.grey.lighter,
  },
  content: { gap: 12 },
  head: { alignItems: 'center', gap: 8 },
  label: { color: theme.palette.grey.dark },
});
