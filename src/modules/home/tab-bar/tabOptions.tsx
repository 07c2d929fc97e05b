/*
 * Builds the navigator options for each tab of the home from a small table of labels and icons.
 * The route name picks the entry, and the label and icon are then drawn again whenever the focus
 * changes.
 */
import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import House from 'lucide-react-native/icons/house';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import Search from 'lucide-react-native/icons/search';
import type { ComponentType } from 'react';
import type { HomeParams } from '@/routes/home';
import { theme } from '@/theme';
import { Label } from './Label';

const { palette } = theme;

type TabLook = {
  label: string;
  accessibilityLabel?: string;
  Icon: ComponentType<{ size: number; color: string }>;
};

/**
 * Keyed by the routes of HomeParams, so a new tab without a look here fails to compile.
 */
const tabLooks: Readonly<Record<keyof HomeParams, TabLook>> = {
  'home/main': { label: 'home', accessibilityLabel: 'Ir para o início.', Icon: House },
  'medications-or-authorizedNetwork': { label: 'buscar', Icon: Search },
  'extract/main': { label: 'extrato', accessibilityLabel: 'Ver extrato.', Icon: ReceiptText },
  'profile/main': { label: 'mais', accessibilityLabel: 'Mais opções.', Icon: Ellipsis },
};

export function tabOptions(name: keyof HomeParams): BottomTabNavigationOptions {
  // A tab without its own accessibility label is read by its visible one, as with 'buscar'.
  const { label, accessibilityLabel = label, Icon } = tabLooks[name];
  // The heights depend on each other: 70 less 20 of padding and 2 of borders leaves 48, which
  // holds the icon's 24 and the 20 of Label's line.
  return {
    headerShown: false,
    tabBarAccessibilityLabel: accessibilityLabel,
    tabBarLabelPosition: 'below-icon',
    tabBarLabel: ({ focused }) => (
      <Label label={label} hasFocus={focused} accessibilityLabel={accessibilityLabel} />
    ),
    tabBarIcon: ({ focused }) => (
      <Icon size={24} color={focused ? palette.primary.main : palette.grey.dark} />
    ),
    tabBarItemStyle: { padding: 0 },
    tabBarIconStyle: { height: 24 },
    tabBarStyle: {
      height: 70,
      paddingTop: 10,
      paddingBottom: 10,
      borderTopWidth: 1,
      borderBottomWidth: 1,
      borderColor: palette.grey.light,
      elevation: 0,
      shadowOpacity: 0,
    },
  };
}
