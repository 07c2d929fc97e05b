import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { PrivateRoute } from '@/flows/route-guard';
import { lazyScreen, preloadWhenIdle, stackOptions } from '@/flows/stack';
import { CARDS_SCREEN, type CardsParams } from '@/routes/cards';

const Stack = createNativeStackNavigator<CardsParams>();

/** The cards of the old interface. */
export const CardsNavigator = () => {
  useEffect(() => preloadWhenIdle([FamilyCards, VirtualCardScreen]), []);
  return (
    <Stack.Navigator
      screenOptions={{ ...stackOptions, headerShown: false }}
      screenLayout={({ children }) => <PrivateRoute>{children}</PrivateRoute>}
    >
      <Stack.Screen name={CARDS_SCREEN.FAMILY_CARDS} component={FamilyCards} />
      <Stack.Screen name={CARDS_SCREEN.VIRTUAL_CARD} component={VirtualCardScreen} />
    </Stack.Navigator>
  );
};

const FamilyCards = lazyScreen(() => import('./family/FamilyCards'), 'FamilyCards');
const VirtualCardScreen = lazyScreen(
  () => import('./virtual-card/VirtualCardScreen'),
  'VirtualCardScreen',
);
