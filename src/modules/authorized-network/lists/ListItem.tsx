/*
 * Lays out a heart and a pressable text block side by side for one establishment. They are
 * siblings, not nested, so a press on the heart doesn't open the details, and screen readers reach
 * them as two elements. The text block hands the id up to the list, which holds the selection.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';
import type { Establishment } from '@/records/establishment';
import { FavButton } from '../favourites/FavButton';
import { spokenEstablishment, titled } from '../texts';

export interface ListItemProps {
  item: Establishment;
  /**
   * Gets the id and not the item, since the list looks up the current data by itself.
   */
  handleSelectItem: (id: Establishment['id']) => void;
  cardNumber?: string | null;
}

/** A row of the old interface's list. The heart is a button of its own. */
export const ListItem = ({ item, handleSelectItem, cardNumber }: ListItemProps) => (
  <View testID="componentAuthorizedNetworkListItem" style={styles.row}>
    <FavButton idEstablishment={item.id} bookmarked={item.isBookmarked} cardNumber={cardNumber} />
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={spokenEstablishment(item)}
      onPress={() => handleSelectItem(item.id)}
      style={({ pressed }) => [styles.place, pressed && styles.pressed]}
    >
      <TheText variant="h5">{titled(item.tradeName)}</TheText>
      <TheText variant="body2">{titled(item.address)}</TheText>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%', paddingLeft: 16 },
  place: { flex: 1, padding: 16 },
  pressed: { opacity: 0.5 },
});
