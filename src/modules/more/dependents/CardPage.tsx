/*
 * Draws one page of the card carousel: the member's avatar and name above a card with the logo,
 * number, name and company. The carousel gives its pages the same width and marks one as current.
 * That mark decides which page is open to screen readers and when their focus moves.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccessibilityFocus } from '@/components/Header';
import { VornaText } from '@/components/VornaText';
import { formatCardNumber } from '@/flows/cards';
import type { UserCard } from '@/services/beneficiary';
import { theme } from '@/theme';
import { MemberAvatar } from './MemberAvatar';
import { TavelmiraLogoWhite } from './TavelmiraLogoWhite';

interface CardPageProps {
  card: UserCard;
  /**
   * Has to equal the page length that the carousel's list uses, or the pages drift away from the
   * positions where it stops.
   */
  width: number;
  /** Whether this page is the one on the screen. The screen reader's focus moves to it. */
  isCurrent: boolean;
}

/** Shows a family member with a picture of their card. */
export const CardPage = ({ card, width, isCurrent }: CardPageProps) => {
  const [name, focus] = useAccessibilityFocus();
  // Runs after the first render and again when `isCurrent` changes, so a swipe from card 0 to card
  // 1 moves the focus to the name on card 1.
  useEffect(() => {
    if (isCurrent) focus();
  }, [isCurrent, focus]);

  return (
    <View style={[styles.page, { width }]} aria-hidden={!isCurrent}>
      <MemberAvatar initials={card.initials} />
      <VornaText ref={name} kind="section" centred>
        {card.cardName}
      </VornaText>
      <View style={styles.card}>
        <View style={styles.logo}>
          <TavelmiraLogoWhite width={100} height={39} />
        </View>
        <VornaText kind="strong" accessibilityLabel={card.cardNumber ?? undefined}>
          {formatCardNumber(card.cardNumber)}
        </VornaText>
        <VornaText kind="secondary" accessibilityLabel={card.cardName ?? undefined}>
          {card.cardName}
        </VornaText>
        <VornaText kind="secondary" accessibilityLabel={card.companyName ?? undefined}>
          {card.companyName}
        </VornaText>
      </View>
    </View>
  );
};

const { palette, border, space } = theme.v2;

/**
 * The 39 in the top padding repeats the logo's height above. The logo is positioned absolutely and
 * takes no space itself, so the two numbers have to change together.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: space.xs },
  card: {
    width: '100%',
    minHeight: 200,
    justifyContent: 'flex-end',
    gap: 2,
    marginTop: space.xs,
    padding: space.md,
    // Keeps enlarged texts below the logo.
    paddingTop: space.md + 39,
    borderRadius: border.radius.md,
    backgroundColor: palette.primaryBrand.key,
  },
  logo: { position: 'absolute', top: space.md, right: space.md },
});
