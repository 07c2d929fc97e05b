import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { PrivateRoute } from '@/flows/route-guard';
import { lazyScreen, preloadWhenIdle, ScreenLayout, stackOptions } from '@/flows/stack';
import { PRESCRIPTION_SCREEN, type PrescriptionParams } from '@/routes/prescription';
import { usePausedRecording } from '@/services/session-recording';

const Stack = createNativeStackNavigator<PrescriptionParams>();

/** Prescriptions: taken, checked, sent, looked at and removed. */
export const PrescriptionNavigator = () => {
  // Nobody else is to see what stands on a prescription.
  usePausedRecording();
  useEffect(() => preloadWhenIdle(Object.values(screens)), []);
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
      {Object.values(PRESCRIPTION_SCREEN).map((name) => (
        <Stack.Screen key={name} name={name} component={screens[name]} />
      ))}
    </Stack.Navigator>
  );
};

const screens: Record<keyof PrescriptionParams, ReturnType<typeof lazyScreen>> = {
  'prescription/index': lazyScreen(() => import('./screens/Prescriptions'), 'Prescriptions'),
  'prescription/send': lazyScreen(() => import('./screens/PrescriptionsSend'), 'PrescriptionsSend'),
  'prescription/show': lazyScreen(() => import('./screens/ShowPrescription'), 'ShowPrescription'),
  'prescription/select-vorna': lazyScreen(
    () => import('./screens/PrescriptionSelectVornaScreen'),
    'PrescriptionSelectVornaScreen',
  ),
  'prescription/list-vorna': lazyScreen(
    () => import('./screens/PrescriptionListVornaScreen'),
    'PrescriptionListVornaScreen',
  ),
  'prescription/show-vorna': lazyScreen(
    () => import('./screens/PrescriptionShowVornaScreen'),
    'PrescriptionShowVornaScreen',
  ),
};
