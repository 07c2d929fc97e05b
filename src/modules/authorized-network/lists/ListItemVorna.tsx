import { Pressable, StyleSheet, View } from 'react-native';
import { BenefitIcon } from '@/components/BenefitIcon';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import { OpeningHours } from '../details/OpeningHours';
import { FavButtonVorna } from '../favourites/FavButtonVorna';
import { spokenEstablishment, titled } from '../texts';
import type { ListItemProps } from './ListItem';

const { space } = theme.v2;

/** One establishment of a list; the heart is pressed by itself. */
export const ListItemVorna = ({ item, handleSelectItem, cardNumber }: ListItemProps) => (
  <View style={styles.row}>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={spokenEstablishment(item)}
      onPress={() => handleSelectItem(item.id)}
      style={({ pressed }) => [styles.place, pressed && styles.pressed]}
    >
      <BenefitIcon model="PHARMACY" />
      <View style={styles.texts}>
        <VornaText kind="action">{titled(item.tradeName)}</VornaText>
        <VornaText kind="secondary" tone="quiet">
          {titled(item.address)}
        </VornaText>
        <OpeningHours item={item} />
      </View>
    </Pressable>
    <FavButtonVorna
      idEstablishment={item.id}
      bookmarked={item.isBookmarked}
      cardNumber={cardNumber}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.md, paddingHorizontal: space.lg },
  place: { flex: 1, flexDirection: 'row', gap: space.md, paddingVertical: space.md },
  texts: { flex: 1, gap: space.xxs },
  pressed: { opacity: 0.72 },
});
