/*
 * Holds the texts and icons of the tabs by route name, and the two checks with which the tab bar
 * decides whether to appear and which routes to draw.
 */
import House from 'lucide-react-native/icons/house';
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import Store from 'lucide-react-native/icons/store';
import Wallet from 'lucide-react-native/icons/wallet';
import type { ComponentType } from 'react';
import type { HomeVornaBenefitsParams } from '@/routes/home-vorna-benefits';

export type TabLook = {
  label: string;
  accessibilityLabel: string;
  Icon: ComponentType<{ size: number; color: string; fill: string }>;
};

/**
 * The keys are tied to the route parameters, so a route added there without a look here fails the
 * type check.
 */
export const tabLooks: Readonly<Record<keyof HomeVornaBenefitsParams, TabLook>> = {
  'home-vorna-benefits/main': {
    label: 'Home',
    accessibilityLabel: 'Ir para o início.',
    Icon: House,
  },
  'vorna-benefits-v2/main': {
    label: 'Benefícios',
    accessibilityLabel: 'Ver benefícios.',
    Icon: Wallet,
  },
  pharmacy: { label: 'Compre aqui', accessibilityLabel: 'Compre aqui', Icon: Store },
  'more/main': { label: 'Mais', accessibilityLabel: 'Mais opções.', Icon: LayoutGrid },
};

/** The shop uses the whole screen. */
export const hasTabBar = (name: string) => name !== 'pharmacy';

/**
 * Being a type guard, it lets the caller use a plain route name as a key without a cast.
 */
export const isTab = (name: string): name is keyof typeof tabLooks => name in tabLooks;
