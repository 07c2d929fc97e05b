/*
 * Builds the list of shortcuts for a benefit model: texts, icon, visibility and the action of a
 * press. Two helper hooks prepare the pharmacy and the incentive tiles, and the main hook puts the
 * right ones in order beside the cards tile, which each model has. Most presses first report to
 * analytics and then navigate. Tiles that a person may not use stay in the list with isActive set
 * to false, so whoever draws the list has to respect that flag.
 */
import type { LucideIcon } from 'lucide-react-native';
import Banknote from 'lucide-react-native/icons/banknote';
import BookOpenText from 'lucide-react-native/icons/book-open-text';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import CreditCard from 'lucide-react-native/icons/credit-card';
import FileText from 'lucide-react-native/icons/file-text';
import Gift from 'lucide-react-native/icons/gift';
import HandCoins from 'lucide-react-native/icons/hand-coins';
import MapPinned from 'lucide-react-native/icons/map-pinned';
import Pill from 'lucide-react-native/icons/pill';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import UserRoundPlus from 'lucide-react-native/icons/user-round-plus';
import { useWithdrawallModalControl } from '@/flows/withdrawal';
import {
  logEvent,
  onAuthorizedNewCardPress,
  onMedicationCardPress,
  onShortcutPress,
} from '@/services/analytics';
import { useRouteContext } from '@/services/app-state';
import {
  IsAllowedToUseRefund,
  IsEnablePreUploadPrescriptions,
  useBeneficiaryService,
} from '@/services/beneficiary';
import type { ExtractModel } from '@/services/benefits';
import { useNavigation } from '@/services/navigation';
import { useRefund } from '@/services/refund';

type ShortcutTile = {
  label: string;
  /** The text that screen readers say in place of the tile's own text. */
  accessibilityLabel?: string;
  /**
   * Required for each tile, in contrast to the two labels, because it tells users of a screen
   * reader where the press leads.
   */
  accessibilityHint: string;
  Icon: LucideIcon;
  /**
   * Becomes the accessibility label of the icon itself, not of the tile.
   */
  iconLabel?: string;
  /** Whether the tile is shown; true by default. */
  isActive?: boolean;
  onPress: () => void;
};

type Options = {
  model: ExtractModel;
  isIncentiveTermsAccepted: boolean;
  onOpenCards: () => void;
};

/** The shortcuts of a benefit. */
export function useShortcutTiles({
  model,
  isIncentiveTermsAccepted,
  onOpenCards,
}: Options): ShortcutTile[] {
  // Both groups are built for each model, even where they are not used. Hooks must run in the same
  // order on each render, so they cannot move into the switch below.
  const pharmacy = usePharmacyTiles();
  const incentive = useIncentiveTiles(isIncentiveTermsAccepted);
  const { setIsOpenModal } = useWithdrawallModalControl();

  // The press is left to the caller, since the identity check belongs to onOpenCards and not to
  // this hook.
  const cards: ShortcutTile = {
    label: 'Meus cartões',
    accessibilityHint: 'Irá para a tela de meus cartões',
    Icon: CreditCard,
    onPress: onOpenCards,
  };
  const withdrawal: ShortcutTile = {
    label: 'Saque',
    accessibilityHint: 'Irá abrir o modal de saque',
    Icon: Banknote,
    // Only sets the shared state of the modal; nothing is navigated.
    onPress: () => setIsOpenModal(true),
  };

  // The order in each array is the order of the tiles. PHARMACY gives the cards and then six more,
  // while INCENTIVE puts its three tiles before the cards.
  switch (model) {
    case 'PHARMACY':
      return [cards, ...pharmacy];
    case 'INCENTIVE':
      return [...incentive, cards];
    case 'FREE_BALANCE':
      return [cards, withdrawal];
    // Models without shortcuts of their own land here, and so would a model that is added later.
    default:
      return [cards];
  }
}

function usePharmacyTiles(): ShortcutTile[] {
  const { navigate } = useNavigation();
  const [{ beneficiary }] = useBeneficiaryService();
  const { saveRouteContext } = useRouteContext();
  const { bindToken } = useRefund();
  // This check and the next are made while rendering, not on a press, because they decide whether
  // the tiles for prescriptions and refunds are shown.
  const hasPrescriptions = IsEnablePreUploadPrescriptions();
  const hasRefunds = IsAllowedToUseRefund();
  // Turns null into undefined, so the handlers below deal with only one kind of missing number.
  const cardNumber = beneficiary.activeCard?.number ?? undefined;

  return [
    {
      label: 'Buscar medicamentos',
      accessibilityHint: 'Irá para a tela de buscar medicamentos',
      Icon: Pill,
      iconLabel: 'Icone buscar medicamentos',
      onPress: () => {
        onMedicationCardPress();
        // Opens the search for itself, and not for a refund.
        saveRouteContext({});
        // With initial set to false, the first screen of the medications navigator is placed under
        // the search, so going back leads there.
        navigate('medications', { screen: 'medications/search-vorna', initial: false });
      },
    },
    {
      label: 'Buscar redes',
      accessibilityHint: 'Irá para a tela de buscar redes',
      Icon: MapPinned,
      iconLabel: 'Icone buscar redes',
      onPress: () => {
        onAuthorizedNewCardPress();
        logEvent('visualizacao_tela_busca_rede', { origem_acesso: 'extract' });
        navigate('authorized-network', { screen: 'authorized-network/map-vorna' });
      },
    },
    {
      label: 'Convidar dependente',
      accessibilityHint: 'Irá para a tela de convidar e dependente',
      Icon: UserRoundPlus,
      iconLabel: 'Icone dependentes',
      onPress: () => {
        onShortcutPress({ goTo: 'more' });
        navigate('more', { screen: 'more/dependents-list' });
      },
    },
    {
      label: 'Receitas',
      accessibilityLabel: 'Receitas',
      accessibilityHint: 'Irá para a tela de anexar receitas',
      Icon: FileText,
      isActive: hasPrescriptions,
      onPress: () => {
        onShortcutPress({ goTo: 'prescription' });
        // The const assertion keeps 'Home' as a literal type instead of widening it to string. The
        // card number may be undefined here, and the screen is opened all the same.
        const params = { previousScreen: 'Home', cardNumber } as const;
        navigate('prescription', { screen: 'prescription/select-vorna', params });
      },
    },
    {
      label: 'Reembolso',
      accessibilityHint: 'Irá para a tela de Reembolso',
      Icon: ReceiptText,
      isActive: hasRefunds,
      onPress: () => {
        // Started without waiting, so the refund screen opens before the answer is there. Without
        // an active card the call is skipped, but the navigation still takes place.
        if (cardNumber) void bindToken({ variables: { cardNumber } });
        onShortcutPress({ goTo: 'refund' });
        navigate('refund', { screen: 'refund/my-refunds' });
      },
    },
    {
      label: 'Meus benefícios',
      accessibilityHint: 'Irá para a tela de informações sobre o vezizuder avovarav.',
      Icon: Gift,
      iconLabel: 'Icone meus benefícios',
      onPress: () => {
        onAuthorizedNewCardPress();
        navigate('profile', { screen: 'profile/my-profile' });
      },
    },
  ];
}

/** The shortcuts of the health incentive. People who have not accepted its terms have none. */
function useIncentiveTiles(isActive: boolean): ShortcutTile[] {
  const { navigate } = useNavigation();
  // Calling open while rendering only creates the handler; the logging and the navigation run when
  // the returned function is called on a press.
  const open = (screen: 'incentive/request' | 'incentive/faq' | 'incentive/terms') => () => {
    onShortcutPress({ goTo: 'incentive' });
    navigate('incentive', { screen });
  };
  // The three tiles are returned even when the terms are not accepted. They then carry isActive as
  // false, which leaves the cards as the only active tile of the incentive.
  return [
    {
      label: 'Solicitação de incentivo Saúde',
      accessibilityHint: 'Irá para a tela de solicitação do incentivo saúde',
      Icon: HandCoins,
      isActive,
      onPress: open('incentive/request'),
    },
    {
      label: 'FAQ',
      accessibilityHint: 'Irá para a perguntas frequentes sobre o incentivo saúde',
      Icon: CircleQuestionMark,
      isActive,
      onPress: open('incentive/faq'),
    },
    {
      label: 'Regulamento',
      accessibilityHint: 'Irá para a tela de regulamento do incentivo saúde',
      Icon: BookOpenText,
      isActive,
      onPress: open('incentive/terms'),
    },
  ];
}
