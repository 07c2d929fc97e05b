/*
 * Draws the wallet card from plain views at a fixed size, with number and name, two overlapping
 * circles and the wordmark placed in its corners. The number is split by position:
 * '23102412345678901' becomes '2310  2412  3456  78901'. Empty groups are dropped before joining,
 * so a short number has no trailing blanks and a missing one gives an empty text. Font scaling is
 * capped at 1 because the card cannot grow with its texts.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { Wordmark } from '@/components/Logo';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';
import type { CardRecord } from './Card';

/** The wallet card, turned by 90 degrees. */
export const TavelmiraVornaCard = ({
  cardName,
  cardNumber,
}: Pick<CardRecord, 'cardName' | 'cardNumber'>) => (
  <View style={styles.card}>
    <View style={styles.owner}>
      <TheText
        color="white"
        weight="bold"
        maxFontSizeMultiplier={1}
        accessibilityLabel="Número do carão"
        accessibilityHint={`O seu numero de cartão é: ${cardNumber ?? ''}`}
        style={styles.number}
      >
        {formatCardNumber(cardNumber ?? '')}
      </TheText>
      <TheText
        color="white"
        weight="bold"
        maxFontSizeMultiplier={1}
        accessibilityLabel="Nome no carão"
        accessibilityHint={`O nome cadastrado no cartão é: ${cardName ?? ''}`}
        style={styles.name}
      >
        {cardName}
      </TheText>
    </View>
    <View style={styles.scheme}>
      <Svg width={50} height={30} viewBox="0 0 50 30">
        <Circle cx={17} cy={15} r={14} fill="#F37021" />
        <Circle cx={33} cy={15} r={14} fill="#FFD26E" fillOpacity={0.85} />
      </Svg>
    </View>
    <View style={styles.product}>
      <Wordmark width={130} color={theme.v2.palette.terciaryBrand[500]} />
    </View>
  </View>
);

/** Writes the number in four groups with two blanks between them. The last group may be longer. */
const formatCardNumber = (cardNumber: string) =>
  [0, 4, 8, 12]
    .map((start) => cardNumber.slice(start, start === 12 ? undefined : start + 4))
    .filter(Boolean)
    .join('  ');

/**
 * The rotation changes only the drawing; layout still reserves 450 by 300. Offsets are therefore
 * those of the unturned card. After the clockwise turn the owner's block at the bottom left
 * appears at the top left, and the wordmark from the top right at the bottom right.
 */
const styles = StyleSheet.create({
  card: {
    width: 450,
    height: 300,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 4,
    borderColor: '#004B47',
    borderRadius: 10,
    backgroundColor: '#004B47',
    transform: [{ rotate: '90deg' }],
  },
  owner: { position: 'absolute', bottom: 30, left: 30, zIndex: 1 },
  number: { marginBottom: 5, fontSize: 23 },
  name: { fontSize: 15 },
  scheme: { position: 'absolute', right: 30, bottom: 30 },
  product: { position: 'absolute', top: 30, right: 30, width: 130, height: 35 },
});
