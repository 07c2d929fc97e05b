/*
 * Builds the list of shortcuts for the home and decides which of them the person gets. The
 * decision draws on the family cards, the permissions of the beneficiary, two switches from the
 * remote configuration and whether a screen reader is in use. Rows that don't apply stay in the
 * list with `isShown` false, and the component that draws them skips them. Each row carries its
 * own navigation target, so the drawing code needs no knowledge of the features.
 */
import BellRing from 'lucide-react-native/icons/bell-ring';
import HandCoins from 'lucide-react-native/icons/hand-coins';
import Mail from 'lucide-react-native/icons/mail';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import UserRoundPlus from 'lucide-react-native/icons/user-round-plus';
import UsersRound from 'lucide-react-native/icons/users-round';
import type { ComponentType } from 'react';
import { useScreenReader } from '@/flows/family-cards';
import type { FamilyCard } from '@/records/card';
import type { RootRoute } from '@/routes';
import {
  type Beneficiary,
  IsAllowedToUseRefund,
  IsAllowedToUseToken,
  IsEnablePreUploadPrescriptions,
} from '@/services/beneficiary';
import { useJsonRC } from '@/services/firebase';
import type { Target } from '@/services/navigation';

/** The stack and the screen that a shortcut opens. */
export type ShortcutTarget = Extract<Target, [RootRoute, ...unknown[]]>;

/**
 * The title also serves as the React key in Shortchuts, so two rows must not share one.
 */
type ShortcutRow = {
  title: string;
  Icon: ComponentType<{ size: number; color: string }>;
  /**
   * Shortchuts uses 40 when it is left out.
   */
  iconSize?: number;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  /**
   * A tuple of the stack and, where needed, the options for the screen inside it.
   */
  target: ShortcutTarget;
  isShown: boolean;
  /** True until it is known whether the person has this shortcut. */
  isLoading?: boolean;
};

type Options = {
  family: readonly FamilyCard[];
  /**
   * The active card may be missing. The prescription screen then gets an undefined `cardNumber`.
   */
  beneficiary: Beneficiary;
  isRefundLoading: boolean;
};

/** All shortcuts in their order, each with whether the person has it. */
export function useShortcuts({ family, beneficiary, isRefundLoading }: Options): ShortcutRow[] {
  // While this is true, the token, the prescriptions and the contact shortcut are hidden.
  const isReadAloud = useScreenReader();
  // With the empty default `active` is undefined, so the shortcut stays hidden unless the
  // configuration turns it on.
  const invite = useJsonRC<Switch>('invite_shortcut', {});
  const reminder = useJsonRC<Switch>('reminder', {});
  const hasToken = IsAllowedToUseToken();
  const hasPrescriptions = IsEnablePreUploadPrescriptions();
  const hasRefund = IsAllowedToUseRefund();
  // One card is not enough: a family of length 1 gives false, a family of length 2 gives true.
  // "Convidar" needs this as well as its own switch.
  const hasDependents = family.length > 1;

  // The order here is the order on the screen.
  return [
    {
      title: 'Token',
      Icon: ShieldCheck,
      target: ['token'],
      isShown: hasToken && !isReadAloud,
    },
    {
      title: 'Dependentes',
      Icon: UsersRound,
      accessibilityLabel: 'Dependentes',
      accessibilityHint: 'Irá para a tela de Dependentes',
      target: [
        'profile',
        { screen: 'profile/dependents', initial: false, params: { isFromHome: true } },
      ],
      isShown: hasDependents,
    },
    {
      title: 'Convidar',
      Icon: UserRoundPlus,
      target: [
        'onboarding',
        {
          screen: 'onboarding/owner-invite-dependents',
          initial: true,
          params: { beneficiary: { beneficiary } },
        },
      ],
      isShown: hasDependents && invite.active === true,
    },
    {
      title: 'Anexar Receita',
      Icon: ReceiptText,
      target: [
        'prescription',
        {
          screen: 'prescription/index',
          initial: false,
          params: { previousScreen: 'Home', cardNumber: beneficiary.activeCard?.number },
        },
      ],
      isShown: hasPrescriptions && !isReadAloud,
    },
    {
      title: 'Fale Conosco',
      Icon: Mail,
      target: [
        'profile',
        { screen: 'profile/contact-us', initial: false, params: { isFromHome: true } },
      ],
      isShown: !isReadAloud,
    },
    {
      title: 'Lembretes',
      Icon: BellRing,
      iconSize: 28,
      target: ['profile', { screen: 'profile/reminder' }],
      isShown: reminder.active === true,
    },
    {
      title: 'Reembolso',
      Icon: HandCoins,
      accessibilityLabel: 'Reembolso',
      accessibilityHint: 'Irá para a tela de Reembolso',
      target: ['refund'],
      isShown: hasRefund,
      isLoading: isRefundLoading,
    },
  ];
}

/**
 * The value comes from remote JSON, so its type isn't promised. The rows compare it with `===
 * true`, which means that a text such as "true" or the number 1 doesn't switch a shortcut on.
 */
type Switch = { active?: unknown };
