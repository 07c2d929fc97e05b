/*
 * Draws a wallet card as a disabled image and gives screen readers one Portuguese name as both
 * label and hint.
 */
import {
  MemoizedCard,
  tavelmiraVornaVerticalBlockedCard,
  tavelmiraVornaVerticalCard,
} from '@/flows/cards';

interface WalletCardPictureProps {
  isBlocked: boolean;
  isPhysical: boolean;
}

export const WalletCardPicture = ({ isBlocked, isPhysical }: WalletCardPictureProps) => {
  const kind = isPhysical ? ' Físico' : ' Virtual';
  // A blocked card is named without its kind: a blocked physical card reads "Cartão Tavelmira
  // Vorna", an active one "Cartão Tavelmira Vorna Físico".
  const name = `Cartão Tavelmira Vorna${isBlocked ? '' : kind}`;
  const source = isBlocked ? tavelmiraVornaVerticalBlockedCard : tavelmiraVornaVerticalCard;
  return (
    <MemoizedCard
      variant="image"
      imageProps={{ source }}
      disabled
      accessibilityLabel={name}
      accessibilityHint={name}
    />
  );
};
