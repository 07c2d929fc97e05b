import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { PrivateRoute } from '@/flows/route-guard';
import { lazyScreen, preloadWhenIdle, ScreenLayout, stackOptions } from '@/flows/stack';
import { TERMS_VORNA_SCREEN, type TermsVornaParams } from '@/routes/terms-vorna';

const Stack = createNativeStackNavigator<TermsVornaParams>();

/** The consents that a signed-in person still has to give, and what they say. */
export const TermsVornaNavigator = () => {
  useEffect(() => preloadWhenIdle([FacialTermsScreen, TermsVornaViewScreen]), []);
  return (
    <Stack.Navigator
      screenOptions={{ ...stackOptions, headerShown: false }}
      screenLayout={({ children }) => (
        <PrivateRoute>
          <ScreenLayout>{children}</ScreenLayout>
        </PrivateRoute>
      )}
    >
      <Stack.Screen name={TERMS_VORNA_SCREEN.TERM_MAIN} component={TermsVornaMainScreen} />
      <Stack.Screen name={TERMS_VORNA_SCREEN.TERM_FACIAL} component={FacialTermsScreen} />
      <Stack.Screen name={TERMS_VORNA_SCREEN.TERM_VIEW} component={TermsVornaViewScreen} />
    </Stack.Navigator>
  );
};

const TermsVornaMainScreen = lazyScreen(
  () => import('./screens/TermsVornaMainScreen'),
  'TermsVornaMainScreen',
);
const FacialTermsScreen = lazyScreen(
  () => import('./screens/FacialTermsScreen'),
  'FacialTermsScreen',
);
const TermsVornaViewScreen = lazyScreen(() => import('@/flows/terms'), 'TermsVornaViewScreen');
