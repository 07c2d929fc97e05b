import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { PrivateRoute } from '@/flows/route-guard';
import { lazyScreen, preloadWhenIdle, ScreenLayout, stackOptions } from '@/flows/stack';
import { MEDICATIONS_SCREEN, type MedicationsParams } from '@/routes/medications';

/** Medicines: searched by name or bar code, with what the card pays for them, and the favourites. */
export const MedicationsNavigator = () => {
  useEffect(() => preloadWhenIdle(Object.values(screens)), []);
  return (
    <Stack.Navigator
      initialRouteName={MEDICATIONS_SCREEN.SEARCH}
      screenOptions={{ ...stackOptions, headerShown: false }}
      screenLayout={({ children }) => (
        <PrivateRoute>
          <ScreenLayout>{children}</ScreenLayout>
        </PrivateRoute>
      )}
    >
      {Object.values(MEDICATIONS_SCREEN).map((name) => (
        <Stack.Screen
          key={name}
          name={name}
          component={screens[name]}
          options={{ headerShown: withHeader.includes(name) }}
        />
      ))}
    </Stack.Navigator>
  );
};

const Stack = createNativeStackNavigator<MedicationsParams>();

/** A back arrow above the screen; the others draw their own top area. */
const withHeader: readonly (keyof MedicationsParams)[] = [
  MEDICATIONS_SCREEN.WRITE_BAR_CODE,
  MEDICATIONS_SCREEN.ABOUT_TAVELMIRA_DISCOUNT,
];

const screens: Record<keyof MedicationsParams, ReturnType<typeof lazyScreen>> = {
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
};
