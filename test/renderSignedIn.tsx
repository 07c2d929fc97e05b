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
  /** Which of the person's profiles is chosen, if there are several. */
  profile?: number;
  /** Draws this screen alone, under the name and with the parameters of the place. */
  screen?: ComponentType;
  /** Steers the services before the person signs in. */
  before?: (services: typeof sandbox) => Promise<unknown>;
};

/**
 * Opens a place of the app as somebody who has signed in, with the app's own providers and the
 * sandbox's services in the test's process:
 *
 *     const { sandbox } = await renderSignedIn('529.982.247-25', {
 *       name: 'more',
 *       params: { screen: 'more/my-cards' },
 *     });
 *     await sandbox.control('answer', { operation: 'Cards', status: 500 });
 *     fireEvent.press(await screen.findByText('Atualizar'));
 *
 * People go by their CPF or e-mail address. `sandbox` steers the services and tells what they were
 * asked, as in end-to-end tests; `world` is what they know; `place()` is where the app is now.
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
              <Stack.Navigator screenLayout={ScreenLayout} screenOptions={{ headerShown: false }}>
                {screens.map(([name, component]) => (
                  <Stack.Screen key={name} name={name} component={component} />
                ))}
              </Stack.Navigator>
            </LayerHost>
          </NavigationContainer>
        </SignedIn>
      </SharedContexts>
    </AppFrame>,
  );
  await waitFor(() => expect(Boolean(refusal) || container.isReady()).toBe(true));
  if (refusal) throw new Error(`${login} gets no further: ${refusal}`);

  /** A stack whose code is on its way already counts as the screen that it will show. */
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

/** Keeps the session as a sign-in does, and loads what the app loads after one. */
const SignedIn = ({ tokens, profile, onRefused, children }: SignedInProps) => {
  const [{ loading }] = useAuthService();
  const [{ data }, { saveSelectedBeneficiaryProfile }] = useBeneficiaryService();
  const { initializeFlow } = useInitializing();
  const [isReady, setIsReady] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: as often as the app itself does it.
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
