import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, waitFor } from '@testing-library/react-native';
import { type ComponentType, type PropsWithChildren, useEffect, useState } from 'react';
import { LayerHost } from '@/components/LayerHost';
import { ScreenLayout } from '@/flows/stack';
import { WithdrawallModalProvider } from '@/flows/withdrawal';
import { useInitializing } from '@/modules/initializing/hooks/useInitializing';
import { activateConfig } from '@/platform/remote-config';
import { simulatedDevice } from '@/platform/simulated-device';
import { AppFrame } from '@/root/AppFrame';
import { navigators } from '@/root/navigators';
import { SharedContexts } from '@/root/SharedContexts';
import { useBeneficiaryService } from '@/services/beneficiary';
import type { Entry } from '@/services/navigation';
import { profileLookupClient } from '@/services/service-token';
import { useAuthService } from '@/services/session';
import { resetSession } from '@/services/session-reset';
import { setItem } from '@/services/storage';
import { findAccount, issueTokens } from '../sandbox/services/accounts';
import { answerAsSandbox, sandbox } from './sandbox';

type Options = {
  /** The position of the profile to choose, if the person has several. */
  profile?: number;
  /** Draws only this screen, with the name and the parameters of `entry`. */
  screen?: ComponentType;
  /** Steers the services before the person signs in. */
  before?: (services: typeof sandbox) => Promise<unknown>;
};

/**
 * Opens a screen of the app for a signed-in person. The app's own providers are used, and the sandbox's
 * services run in the process of the test:
 *
 *     const { sandbox } = await renderSignedIn('529.982.247-25', {
 *       name: 'more',
 *       params: { screen: 'more/my-cards' },
 *     });
 *     await sandbox.control('answer', { operation: 'Cards', status: 500 });
 *     fireEvent.press(await screen.findByText('Atualizar'));
 *
 * `login` is the person's CPF or e-mail address. As in end-to-end tests, `sandbox` steers the services
 * and lists the requests. `world` is the services' data. `place()` gives the open screen.
 */
export async function renderSignedIn(
  login: string,
  entry: Entry,
  { profile = 0, screen, before }: Options = {},
) {
  const world = answerAsSandbox();
  world.events
    .on('device', () => simulatedDevice.tell({ state: { ...world.device } }))
    .on('push', (message) => simulatedDevice.tell({ message }));
  await before?.(sandbox);
  activateConfig(world.config);

  const person = findAccount(world, login);
  if (!person) throw new Error(`Nobody signs in as ${login}`);
  const tokens = issueTokens(person);
  const container = createNavigationContainerRef<ParamListBase>();
  let refusal: unknown;
  const refuse = (reason: unknown) => {
    refusal = reason;
  };
  const screens: [string, ComponentType][] = screen
    ? [[entry.name, screen]]
    : Object.entries(navigators);

  render(
    <AppFrame>
      <SharedContexts>
        <SignedIn tokens={tokens} profile={profile} onRefused={refuse}>
          <NavigationContainer ref={container} initialState={{ routes: [entry] }}>
            <LayerHost>
              <WithdrawallModalProvider>
                <Stack.Navigator screenLayout={ScreenLayout} screenOptions={{ headerShown: false }}>
                  {screens.map(([name, component]) => (
                    <Stack.Screen key={name} name={name} component={component} />
                  ))}
                </Stack.Navigator>
              </WithdrawallModalProvider>
            </LayerHost>
          </NavigationContainer>
        </SignedIn>
      </SharedContexts>
    </AppFrame>,
  );
  await waitFor(() => expect(Boolean(refusal) || container.isReady()).toBe(true));
  if (refusal) throw new Error(`${login} gets no further: ${refusal}`);

  /** Gives the open screen. While the code of a stack is loading, gives the screen that will open. */
  const place = () => {
    const { name, params } = container.getCurrentRoute() ?? {};
    if (!params || !('screen' in params)) return { name, params };
    return { name: params.screen, params: 'params' in params ? params.params : undefined };
  };
  return { sandbox, world, place };
}

const Stack = createNativeStackNavigator<ParamListBase>();

type SignedInProps = PropsWithChildren<{
  tokens: ReturnType<typeof issueTokens>;
  profile: number;
  onRefused: (reason: unknown) => void;
}>;

/** Stores the session and loads the person's data, as the app does after a sign-in. */
const SignedIn = ({ tokens, profile, onRefused, children }: SignedInProps) => {
  const [{ loading }] = useAuthService();
  const [{ data }, { saveSelectedBeneficiaryProfile }] = useBeneficiaryService();
  const { initializeFlow } = useInitializing();
  const [isReady, setIsReady] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the app itself runs this equally often.
  useEffect(() => {
    if (loading || isReady) return;
    const signIn = async () => {
      await setItem('token', tokens.access_token);
      await setItem('refreshToken', tokens.refresh_token);
      const outcome = await initializeFlow();
      if (outcome.type === 'several-profiles') return saveSelectedBeneficiaryProfile(profile);
      if (outcome.type !== 'ready') return onRefused(outcome.type);
      await outcome.registration;
      setIsReady(true);
    };
    signIn().catch(onRefused);
  }, [loading, data.currentBeneficiary]);

  return isReady ? children : null;
};

afterEach(async () => {
  resetSession();
  await profileLookupClient.clearStore();
  localStorage.clear();
});
