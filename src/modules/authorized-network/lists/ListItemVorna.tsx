/*
 * Lays out one establishment as a pressable block with name, address, opening hours and benefit
 * icon, followed by the heart. The heart stands beside the block, not within it, so its press
 * doesn't select the row. The block is a single button for screen readers, spoken with the text
 * from spokenEstablishment, and reports the id to the list that holds the selection.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { BenefitIcon } from '@/components/BenefitIcon';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import { OpeningHours } from '../details/OpeningHours';
import { FavButtonVorna } from '../favourites/FavButtonVorna';
import { spokenEstablishment, titled } from '../texts';
import type { ListItemProps } from './ListItem';

const { palette, space } = theme.v2;

/** A row of the new interface's list. The heart is a button of its own. */
export const ListItemVorna = ({ item, handleSelectItem, cardNumber }: ListItemProps) => (
  <View style={styles.row}>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={spokenEstablishment(item)}
      onPress={() => handleSelectItem(item.id)}
      style={({ pressed }) => [styles.place, pressed && styles.pressed]}
    >
      <VornaText kind="label" style={styles.name}>
        {titled(item.tradeName)}
      </VornaText>
      <VornaText kind="secondary" tone="quiet">
        {titled(item.address)}
      </VornaText>
      <View style={styles.hours}>
        <OpeningHours item={item} />
      </View>
      <BenefitIcon model="PHARMACY" size="small" />
    </Pressable>
    <FavButtonVorna
      idEstablishment={item.id}
      bookmarked={item.isBookmarked}
      cardNumber={cardNumber}
    />
  </View>
);

/**
 * The block's flex of 1 takes the width that the heart leaves, so long names wrap instead of
 * pushing it off the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: space.lg },
  place: { flex: 1, gap: space.xxs, padding: space.lg },
  name: { color: palette.neutral[950] },
  hours: { paddingVertical: space.xs },
  pressed: { opacity: 0.72 },
});
