import { lazyScreen, signedInStack } from '@/flows/stack';
import type { MedicationsParams } from '@/routes/medications';

/** The screens to find medicines by name or bar code, to see what the card pays, and to keep favourites. */
export const MedicationsNavigator = signedInStack<MedicationsParams>({
  screens: {
    'medications/search': lazyScreen(
      () => import('./search/classic/MedicationsSearch'),
      'MedicationsSearch',
    ),
    'medications/favorite-medication': lazyScreen(
      () => import('./favorites/FavoriteMedication'),
      'FavoriteMedication',
    ),
    'medications/barCodeSearch': lazyScreen(
      () => import('./bar-code/BarCodeSearch'),
      'BarCodeSearch',
    ),
    'medications/writeBarCode': lazyScreen(() => import('./bar-code/WriteBarCode'), 'WriteBarCode'),
    'medications/about-tavelmira-discount': lazyScreen(
      () => import('./discount/AboutTavelmiraDiscount'),
      'AboutTavelmiraDiscount',
    ),
    'medications/search-vorna': lazyScreen(
      () => import('./search/vorna/SearchVornaScreen'),
      'SearchVornaScreen',
    ),
    'medications/favorite-medication-vorna': lazyScreen(
      () => import('./favorites/FavoriteMedicationVornaScreen'),
      'FavoriteMedicationVornaScreen',
    ),
    'medications/bar-code-search-vorna': lazyScreen(
      () => import('./bar-code/BarCodeSearchVornaScreen'),
      'BarCodeSearchVornaScreen',
    ),
    'medications/write-bar-code-vorna': lazyScreen(
      () => import('./bar-code/WriteBarCodeVornaScreen'),
      'WriteBarCodeVornaScreen',
    ),
  },
  options: {
    // The old interface's search is below this screen, and the arrow passes over it.
    'medications/search-vorna': { gestureEnabled: false },
    // These screens get the navigator's header with its back arrow.
    'medications/writeBarCode': { headerShown: true },
    'medications/about-tavelmira-discount': { headerShown: true },
  },
});
