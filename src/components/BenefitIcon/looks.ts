/*
 * Maps each kind of benefit to an icon and a background colour of the theme. The table is built
 * once when the module loads, and benefitLook reads it by name for BenefitIcon, which draws the
 * result. A name outside the table still gets a background, so callers always receive a look.
 */
import Building2 from 'lucide-react-native/icons/building-2';
import Coffee from 'lucide-react-native/icons/coffee';
import Dumbbell from 'lucide-react-native/icons/dumbbell';
import Fuel from 'lucide-react-native/icons/fuel';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import School from 'lucide-react-native/icons/school';
import ShoppingBag from 'lucide-react-native/icons/shopping-bag';
import Star from 'lucide-react-native/icons/star';
import TreePine from 'lucide-react-native/icons/tree-pine';
import Utensils from 'lucide-react-native/icons/utensils';
import Wallet from 'lucide-react-native/icons/wallet';
import type { ComponentType } from 'react';
import type { ExtractModel } from '@/services/benefits';
import { theme } from '@/theme';
import { HomeOfficeCup } from './HomeOfficeCup';

interface BenefitLook {
  /**
   * Takes only size and color, so that the library's icons and HomeOfficeCup fit alike. Missing
   * only in the fallback of benefitLook.
   */
  Icon?: ComponentType<{ size: number; color: string }>;
  background: string;
}

const {
  terciaryBrand,
  secondaryRed,
  secondaryOrange,
  secondaryBlue,
  secondaryBrand,
  secondaryGreen,
  primaryBrand,
} = theme.v2.palette;

/**
 * DEFAULT is an ordinary entry, equal to PHARMACY, and not the fallback: benefitLook('OTHER')
 * gives no icon and primaryBrand[100]. The lookup goes through a Map, so names that plain objects
 * inherit, such as 'constructor', count as unknown too.
 */
const LOOKS: Record<ExtractModel, BenefitLook> = {
  PHARMACY: { Icon: HeartPulse, background: terciaryBrand[200] },
  MEAL: { Icon: Utensils, background: secondaryRed[200] },
  FOOD: { Icon: ShoppingBag, background: secondaryRed[100] },
  FOOD_MEAL: { Icon: Coffee, background: secondaryOrange[100] },
  FUEL: { Icon: Fuel, background: secondaryBlue[100] },
  AWARD: { Icon: Star, background: secondaryBrand[100] },
  HOME_OFFICE: { Icon: HomeOfficeCup, background: secondaryBlue[200] },
  INCENTIVE: { Icon: Dumbbell, background: secondaryGreen[100] },
  CORPORATIVE: { Icon: Building2, background: primaryBrand[100] },
  CHRISTMAS: { Icon: TreePine, background: secondaryBrand[200] },
  DEFAULT: { Icon: HeartPulse, background: terciaryBrand[200] },
  EDUCATION: { Icon: School, background: secondaryGreen[300] },
  FREE_BALANCE: { Icon: Wallet, background: terciaryBrand[100] },
};

/** The icon and background of a benefit. Unknown kinds of benefit have no icon. */
export const benefitLook = (model: string): BenefitLook =>
  new Map<string, BenefitLook>(Object.entries(LOOKS)).get(model) ?? {
    background: primaryBrand[100],
  };
