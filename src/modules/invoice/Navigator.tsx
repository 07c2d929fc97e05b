import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { PrivateRoute } from '@/flows/route-guard';
import { stackOptions } from '@/flows/stack';
import { INVOICE_SCREEN, type InvoiceParams } from '@/routes/invoice';
import { Invoices } from './screens/Invoices';
import { InvoicesConfirmation } from './screens/InvoicesConfirmation';
import { InvoicesOverview } from './screens/InvoicesOverview';

const Stack = createNativeStackNavigator<InvoiceParams>();

/** Sends the fiscal invoice of a purchase: read from its QR code, or typed. */
export const InvoiceNavigator = () => (
  <Stack.Navigator
    screenOptions={{ ...stackOptions, headerShown: false }}
    screenLayout={({ children }) => <PrivateRoute>{children}</PrivateRoute>}
  >
    <Stack.Screen name={INVOICE_SCREEN.INDEX} component={Invoices} />
    <Stack.Screen name={INVOICE_SCREEN.OVERVIEW} component={InvoicesOverview} />
    <Stack.Screen name={INVOICE_SCREEN.CONFIRMATION} component={InvoicesConfirmation} />
  </Stack.Navigator>
);
