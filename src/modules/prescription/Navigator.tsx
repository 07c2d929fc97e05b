import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { PrivateRoute } from '@/flows/route-guard';
import { lazyScreen, ScreenLayout, stackOptions } from '@/flows/stack';
import { PRESCRIPTION_SCREEN, type PrescriptionParams } from '@/routes/prescription';
import { usePausedRecording } from '@/services/session-recording';

const Stack = createNativeStackNavigator<PrescriptionParams>();

/** Prescriptions: taken, checked, sent, looked at and removed. */
export const PrescriptionNavigator = () => {
  // Nobody else is to see what stands on a prescription.
  usePausedRecording();
  return (
    <Stack.Navigator
      initialRouteName={PRESCRIPTION_SCREEN.MAIN}
      screenOptions={{ ...stackOptions, headerShown: false }}
      screenLayout={({ children }) => (
        <PrivateRoute>
          <ScreenLayout>{children}</ScreenLayout>
        </PrivateRoute>
      )}
    >
      <Stack.Screen name={PRESCRIPTION_SCREEN.MAIN} component={Prescriptions} />
      <Stack.Screen name={PRESCRIPTION_SCREEN.SEND} component={PrescriptionsSend} />
      <Stack.Screen name={PRESCRIPTION_SCREEN.SHOW} component={ShowPrescription} />
      <Stack.Screen
        name={PRESCRIPTION_SCREEN.SELECT_BENEFIT_VORNA}
        component={PrescriptionSelectVornaScreen}
      />
      <Stack.Screen name={PRESCRIPTION_SCREEN.LIST_VORNA} component={PrescriptionListVornaScreen} />
      <Stack.Screen name={PRESCRIPTION_SCREEN.SHOW_VORNA} component={PrescriptionShowVornaScreen} />
    </Stack.Navigator>
  );
};

const Prescriptions = lazyScreen(() => import('./screens/Prescriptions'), 'Prescriptions');
const PrescriptionsSend = lazyScreen(
  () => import('./screens/PrescriptionsSend'),
  'PrescriptionsSend',
);
const ShowPrescription = lazyScreen(() => import('./screens/ShowPrescription'), 'ShowPrescription');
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
