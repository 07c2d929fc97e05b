/*
 * Draws the card from plain props, without loading anything itself. The decoration lies behind the
 * texts in an absolutely placed Svg, which takes no part in the layout.
 */
import { StyleSheet, Text, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { getCardLastNumbers } from '@/services/beneficiary';
import { theme } from '@/theme';

const { border, font, palette } = theme.v2;

/**
 * Each value may be missing. Without a company its Text is still there as the first item, so the
 * number and name stay at the bottom.
 */
type Props = { name?: string | null; company?: string | null; number?: string | null };

/** The person's card; of its number only the end is shown. */
export const BenefitCard = ({ name, company, number }: Props) => {
  // A missing result becomes an empty text, because the label below spreads it into characters. An
  // end of "1234" is spoken as "1 2 3 4", digit by digit, not as one number.
  const end = getCardLastNumbers(number) ?? '';
  return (
    <View
      style={styles.card}
      accessible
      accessibilityLabel={`Cartão de ${name} com final ${[...end].join(' ')}`}
    >
      <Svg
        style={StyleSheet.absoluteFill}
        viewBox="0 0 342 208"
        preserveAspectRatio="xMaxYMid slice"
      >
        <Circle cx="312" cy="30" r="112" fill={palette.primaryBrand[500]} />
        <Circle cx="336" cy="176" r="84" fill={palette.primaryBrand[400]} />
      </Svg>
      <Text style={styles.company} numberOfLines={2}>
        {company}
      </Text>
      <View>
        <Text style={styles.number}>•••• •••• •••• {end}</Text>
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
      </View>
    </View>
  );
};

/**
 * The ratio repeats the viewBox of the Svg: a card 342 wide is 208 high. The first circle reaches
 * to 312 + 112 = 424, past that width, and overflow cuts it at the rounded edge.
 */
const styles = StyleSheet.create({
  card: {
    aspectRatio: 342 / 208,
    padding: 24,
    justifyContent: 'space-between',
    borderRadius: border.radius.md,
    overflow: 'hidden',
    backgroundColor: palette.primaryVorna[800],
    boxShadow: '0 12px 28px rgba(0, 46, 48, 0.24)',
  },
  company: {
    width: '56%',
    lineHeight: 22,
    fontFamily: font.family.ubuntu.medium,
    fontSize: font.size.body,
    color: palette.neutral.white,
  },
  number: {
    fontFamily: font.family.medium,
    fontSize: font.size.title4,
    lineHeight: 28,
    letterSpacing: 1,
    color: palette.neutral.white,
  },
  name: {
    width: '72%',
    fontFamily: font.family.regular,
    fontSize: font.size.bodySm,
    lineHeight: 20,
    color: palette.primaryVorna[100],
  },
});
