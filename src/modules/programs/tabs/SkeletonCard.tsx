/*
 * Draws grey placeholders in the layout of the real cards by reusing cardStyles, so a change of
 * the shared row or padding reaches both.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Bone, SkeletonGroup } from '@/components/Skeleton';
import { theme } from '@/theme';
import { cardStyles } from './cardStyles';

/** Shown while a list is loaded. It has the shape of a programme's or a product's card. */
export const SkeletonCard = ({ isProgram = false }: { isProgram?: boolean }) => {
  // Text bones scale with the window: at a width of 400 they are 140, 100 and 160 wide. The last
  // bone, left out for programmes, takes a quarter, like the narrow DiscountLabel.
  const { width } = useWindowDimensions();
  return (
    <SkeletonGroup style={[cardStyles.card, styles.card]}>
      <Bone style={cardStyles.row}>
        <Bone style={styles.picture} />
        <Bone style={[cardStyles.texts, styles.texts]}>
          <Bone style={{ width: width * 0.35, height: 16 }} />
          <Bone style={{ width: width * 0.25, height: 14 }} />
        </Bone>
        <Bone style={styles.arrow} />
      </Bone>
      <Bone style={{ width: width * 0.4, height: 14 }} />
      {!isProgram && <Bone style={{ width: width * 0.25, height: 20 }} />}
    </SkeletonGroup>
  );
};

const { palette, border, space } = theme.v2;

/**
 * The right margin of 40 takes precedence over the shared horizontal margin, so the placeholder
 * ends further from the right edge than a card.
 */
const styles = StyleSheet.create({
  card: {
    marginRight: 40,
    borderWidth: border.width.hairline,
    borderColor: palette.neutral[200],
  },
  picture: { width: 40, height: 40, borderRadius: border.radius.xs },
  texts: { gap: space.xs },
  arrow: { width: 16, height: 16, borderRadius: 8 },
});
