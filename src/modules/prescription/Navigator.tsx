import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { PrivateRoute } from '@/flows/route-guard';
import { lazyScreen, ScreenLayout, stackOptions } from '@/flows/stack';
import { PRESCRIPTION_SCREEN, type PrescriptionParams } from '@/routes/prescription';

const Stack = createNativeStackNavigator<PrescriptionParams>();

/** Prescriptions: taken, checked, sent, looked at and removed. */
export const PrescriptionNavigator = () => (
  <Stack.Navigator
    initialRouteName={PRESCRIPTION_SCREEN.MAIN}
    screenOptions={{ ...stackOptions, headerShown: false }}
    screenLayout={({ children }) => (
      <PrivateRoute>
        <ScreenLayout>{children}</ScreenLayout>
      </PrivateRoute>
    )}
  >
    <Stack.Screen name={PRESCRIPTION_SCREEN.MAIN} component={PrescriptionsScreen} />
    <Stack.Screen name={PRESCRIPTION_SCREEN.SEND} component={PrescriptionsSendScreen} />
    <Stack.Screen name={PRESCRIPTION_SCREEN.SHOW} component={ShowPrescriptionScreen} />
    <Stack.Screen
      name={PRESCRIPTION_SCREEN.SELECT_BENEFIT_VORNA}
      component={PrescriptionSelectVornaScreen}
    />
    <Stack.Screen name={PRESCRIPTION_SCREEN.LIST_VORNA} component={PrescriptionListVornaScreen} />
    <Stack.Screen name={PRESCRIPTION_SCREEN.SHOW_VORNA} component={PrescriptionShowVornaScreen} />
  </Stack.Navigator>
);

const PrescriptionsScreen = lazyScreen(
  () => import('./screens/PrescriptionsScreen'),
  'PrescriptionsScreen',
);
const PrescriptionsSendScreen = lazyScreen(
  () => import('./screens/PrescriptionsSendScreen'),
  'PrescriptionsSendScreen',
);
const ShowPrescriptionScreen = lazyScreen(
  () => import('./screens/ShowPrescriptionScreen'),
  'ShowPrescriptionScreen',
);
const PrescriptionSelectVornaScreen = lazyScreen(
  () => import('./screens/PrescriptionSelectVornaScreen'),
  'PrescriptionSelectVornaScreen',
);
const PrescriptionListVornaScreen = lazyScreen(
  () => import('./screens/PrescriptionListVornaScreen'),
  'PrescriptionListVornaScreen',
);
const PrescriptionShowVornaScreen = lazyScreen(
  () => import('./screens/PrescriptionShowVornaScreen'),
  'PrescriptionShowVornaScreen',
);
