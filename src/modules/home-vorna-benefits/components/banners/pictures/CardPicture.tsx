/*
 * Lays the new card, turned by 14 degrees, into the drawing area of a light banner.
 */
import { StyleSheet, View } from 'react-native';
import { tavelmiraVornaVerticalCard as Card } from '@/flows/cards';
import { theme } from '@/theme';
import { BannerPicture } from './BannerPicture';

/** A hand that shows the new card. */
export const CardPicture = () => (
  <BannerPicture
    ground={theme.v2.palette.terciaryBrand[500]}
    title="Ative agora seu cartão"
    text="Aproveite os seus benefícios"
  >
    <View style={styles.card}>
      <Card />
    </View>
  </BannerPicture>
);

/**
 * Unrotated, the card would end at 16 + 142 = 158. BannerPicture's drawing area cuts off what
 * reaches beyond the banner.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    top: 16,
    left: 16,
    width: 90,
    height: 142,
    borderRadius: 8,
    overflow: 'hidden',
    transform: [{ rotate: '14deg' }],
  },
});
