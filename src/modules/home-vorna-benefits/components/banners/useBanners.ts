/*
 * Decides which banners the home offers and where each of them leads. Feature flags, the card
 * waiting for activation, the partner's entry and the person's first profile are read on each
 * render and turned into a show value per banner. The full list is built first and then filtered,
 * so the order stays the same whichever banners are missing. The product banner has no condition,
 * so the result is never empty.
 */
import { type ComponentType, useCallback } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useFocusEffect, useNavigation } from '@/services/navigation';
import { useCardsByAccountHolder } from '@/services/wallet';
import { theme } from '@/theme';
import { usePartnerEntry } from '../../hooks/usePartnerEntry';
import { CardPicture } from './pictures/CardPicture';
import { PartnerPicture } from './pictures/PartnerPicture';
import { ProductPicture } from './pictures/ProductPicture';
import { ProgramsPicture } from './pictures/ProgramsPicture';
import { ShopPicture } from './pictures/ShopPicture';

export type BannerEntry = {
  /**
   * The component itself, not an element, so whoever draws the banner creates it.
   */
  source: ComponentType;
  /** Undefined for a banner that can't be pressed. */
  onPress?: () => void;
  accessibilityLabel: string;
  /** The colour of a border around the banner. */
  borderColor?: string;
  show: boolean;
};

/** The group of companies without the banner of the health card. The person's first profile decides. */
const GROUP_WITHOUT_PARTNER = '328';

/** The banners for the signed-in person, in their order. */
export function useBanners(): BannerEntry[] {
  const { navigate } = useNavigation();
  const [{ data, isBeneficiaryVorna }, { getFeatureFlag }] = useBeneficiaryService();
  const { hasCardToActivate, getCardsByHolder } = useCardsByAccountHolder();
  const partner = usePartnerEntry();
  // Undefined as long as there are no profiles. The partner's banner then stays away, because its
  // group can't be checked yet.
  const firstProfile = data.beneficiaryProfiles?.[0];

  // Removes the banner for the activation after the card was activated.
  useFocusEffect(
    useCallback(() => {
      // The callback is memoized because a new function on each render would count as a new effect
      // and ask for the cards again and again.
      if (isBeneficiaryVorna) getCardsByHolder();
    }, [isBeneficiaryVorna, getCardsByHolder]),
  );

  // The flags count as on for any non-empty text, even 'false', and as off for null. The partner's
  // show must be exactly true, so the text 'true' is not enough.
  const banners: BannerEntry[] = [
    {
      source: ShopPicture,
      accessibilityLabel: 'Navegue até o DorviFarmácia e faça suas compras',
      onPress: () => navigate('pharmacy'),
      show: Boolean(getFeatureFlag('HabilitaTavelmiraStoreApp')),
    },
    {
      source: ProgramsPicture,
      accessibilityLabel: 'Ative seu benefício da indústria e comece a economizar',
      onPress: () => navigate('programs', { screen: 'programs/index' }),
      borderColor: theme.v2.palette.neutral.white,
      show: Boolean(getFeatureFlag('HabilitaIntegraçãoPBMApp')),
    },
    {
      source: CardPicture,
      accessibilityLabel:
        'Tavelmira Vorna. Ative agora seu cartão para aproveitar os seus benefícios',
      onPress: () => navigate('more', { screen: 'more/card-activation-onboarding' }),
      show: isBeneficiaryVorna && hasCardToActivate,
    },
    {
      source: PartnerPicture,
      accessibilityLabel:
        'Ruvo + Saúde, descontos em exames, vacinas e cirurgias que você e sua família merecem a um clique de distância',
      onPress: () => navigate('partners', { screen: 'partners/ruvo' }),
      borderColor: theme.v2.palette.partners.ruvo.primary,
      show:
        partner?.show === true &&
        firstProfile !== undefined &&
        firstProfile.company?.group?.id !== GROUP_WITHOUT_PARTNER,
    },
    {
      source: ProductPicture,
      accessibilityLabel: 'Tavelmira Vorna. Um cartão, todos os benefícios',
      show: true,
    },
  ];
  return banners.filter(({ show }) => show);
}
