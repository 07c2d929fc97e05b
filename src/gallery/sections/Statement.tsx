/*
 * Runs the real statement screen inside the gallery, with real queries for the person signed in,
 * instead of with sample data. The outer component sets up the client and the providers; the inner
 * one refreshes the beneficiary, waits for an active card, then saves the company's parameters,
 * asks for the statement and mounts a small navigator. The screens depend on that preparation,
 * which they do not do for themselves here.
 */
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { ScreenLayout, stackOptions } from '@/flows/stack';
import { Extract } from '@/modules/extract';
import { navigators } from '@/root/navigators';
import {
  AppStateProvider,
  BeneficiaryContextProvider,
  useBeneficiaryService,
  useCompanyRulesByAppBenefits,
} from '@/services/beneficiary';
import { FocusControlProvider } from '@/services/focus-control';
import { getClient } from '@/services/graphql';
import { useHomeStatement } from '@/services/statement';
import { Specimen } from '../Specimen';

/** A tab of the old interface, whose home isn't there yet: as whoever is signed in sees it. */
export const Statement = () => {
  // The initializer function runs once per mount, so later renders pass the same client to
  // ApolloProvider. Calling getClient directly in the body would ask for one on every render.
  const [client] = useState(() => getClient('beneficiario'));
  // SignedInPerson is a component of its own because a hook finds just those contexts that are
  // provided above the component calling it. Its hooks could not be moved up into Statement.
  return (
    <Specimen
      name="Extract · da pessoa que entrou no aplicativo neste navegador"
      flush
      height={720}
    >
      <ApolloProvider client={client}>
        <AppStateProvider>
          <BeneficiaryContextProvider>
            <FocusControlProvider>
              <SignedInPerson />
            </FocusControlProvider>
          </BeneficiaryContextProvider>
        </AppStateProvider>
      </ApolloProvider>
    </Specimen>
  );
};

/** Loads what a home has loaded before its tabs are opened. */
const SignedInPerson = () => {
  const [{ beneficiary, data }, { updateBeneficiary }] = useBeneficiaryService();
  const { saveCompanyFirebaseParameters } = useCompanyRulesByAppBenefits();
  const { getStatement } = useHomeStatement();
  // Undefined until the beneficiary has an active card; both the loading effect and the render
  // below wait for it.
  const cardNumber = beneficiary.activeCard?.number;
  const parameters = data.currentBeneficiary?.companyFirebaseParameters;

  // The short arrow hands React whatever updateBeneficiary returns, so that must be nothing or a
  // cleanup function, not a promise. The effect runs on mount and again if the function's identity
  // changes.
  useEffect(() => updateBeneficiary(), [updateBeneficiary]);
  // Runs again when the card or the parameters change: if the parameters arrive after the card
  // number, they are saved and the statement is asked for a second time. The two functions are
  // dependencies too, so they need a stable identity or this would repeat on each render.
  useEffect(() => {
    if (!cardNumber) return;
    // Missing parameters are saved as an explicit null and not skipped, and this comes before the
    // statement is requested.
    saveCompanyFirebaseParameters(parameters ?? null);
    // Asks for the first three entries; a null cursor means starting from the beginning.
    getStatement({ variables: { cardNumber, pagination: { first: 3, after: null } } });
  }, [cardNumber, parameters, getStatement, saveCompanyFirebaseParameters]);

  // Has to stay below the hooks, since React needs them to run in the same order on every render.
  // Until there is a card the specimen is empty and no screen is mounted.
  if (!cardNumber) return null;
  // No initial route is named, so the navigator starts on its first screen, extract/main. The
  // other three are there as targets for navigation from it. headerShown comes after the spread so
  // that it wins over any value in stackOptions.
  return (
    <NavigationContainer>
      <Stack.Navigator
        screenLayout={ScreenLayout}
        screenOptions={{ ...stackOptions, headerShown: false }}
      >
        <Stack.Screen name="extract/main" component={Extract} />
        <Stack.Screen name="extract" component={navigators.extract} />
        <Stack.Screen name="invoice" component={navigators.invoice} />
        <Stack.Screen name="prescription" component={navigators.prescription} />
      </Stack.Navigator>
    </NavigationContainer>
  );
};

/**
 * Created once at module level. Made inside the component, it would be a new navigator type on
 * each render, and the open screen and its history would be lost.
 */
const Stack = createNativeStackNavigator<ParamListBase>();
