/*
 * Checks when the home sends a person on to the face check. startHome() stores a session token
 * with the given claims, answers the requests, mounts a home that holds the real
 * InterceptorLiveness and returns the requests sent. The tests then read the current route, which
 * stays 'home' if no check is due.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render } from '@testing-library/react-native';
import { profileLookupClient } from '@/services/service-token';
import { setItem } from '@/services/storage';
import { answerOperations } from '../../../test/gateway';
import { turns } from '../../../test/turns';
import { InterceptorLiveness } from './InterceptorLiveness';

const Stack = createNativeStackNavigator();
const container = createNavigationContainerRef<Record<string, object | undefined>>();
const beneficiary = { person: { identity: '70080090036' } };

const Home = () => <InterceptorLiveness beneficiary={beneficiary} />;
const Nothing = () => null;

/** Opens the home. `switches` has the value of each company, in the order of the profiles. */
async function startHome(switches: string[], claims: object, errors?: object[]) {
  // A JWT carries its claims in the middle of three parts split by dots, so the other two can stay
  // empty here.
  await setItem('token', `.${btoa(JSON.stringify(claims))}.`);
  const profiles = switches.map((value, index) => ({
    id: `profile-${index}`,
    company: {
      id: `company-${index}`,
      group: null,
      parameters: [
        { name: 'InterceptaLoginColetaBiometriaFacialApp', value, description: '', type: '' },
      ],
    },
  }));
  // A request with a query is the lookup of the profiles; one without gets a service token.
  const sent = answerOperations(({ query }) =>
    query
      ? { data: { Beneficiary_profilesByIdentity: profiles }, errors }
      : ({ access_token: 'service' } as object),
  );
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="home" component={Home} />
        <Stack.Screen name="interceptationLiveness" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await turns();
  return sent;
}

beforeEach(async () => {
  localStorage.clear();
  // The client outlives a test, and its cache could answer with the profiles of an earlier one.
  await profileLookupClient.clearStore();
});

// Only the number 0 in facematch together with the exact text 'true' in the last company's switch
// opens the check. A missing claim, the text '0' or 'TRUE' leaves the person on the home.
test.each([
  ['asked for, not done', ['true'], { facematch: 0 }, 'interceptationLiveness'],
  ['asked for by the last company', ['false', 'true'], { facematch: 0 }, 'interceptationLiveness'],
  ['no longer asked for', ['true', 'false'], { facematch: 0 }, 'home'],
  ['asked for by no company', [], { facematch: 0 }, 'home'],
  ['not clearly asked for', ['TRUE'], { facematch: 0 }, 'home'],
  ['done', ['true'], { facematch: 1 }, 'home'],
  ['unknown', ['true'], {}, 'home'],
  ['unclear', ['true'], { facematch: '0' }, 'home'],
])(
  'if the check of the face is %s (%j, %j), the screen is %s',
  async (_, switches, claims, route) => {
    await startHome(switches, claims);
    expect(container.getCurrentRoute()?.name).toBe(route);
  },
);

test('checks the face although another field of the answer has failed', async () => {
  await startHome(['true'], { facematch: 0 }, [{ message: 'Timeout' }]);
  expect(container.getCurrentRoute()?.name).toBe('interceptationLiveness');
});

test('sends no request if the face was already checked in this session', async () => {
  await setItem('alredyDoInterceptorLiveness', 'true');
  // The stored mark is read before the lookup, so even a due check sends nothing.
  expect(await startHome(['true'], { facematch: 0 })).toEqual([]);
  expect(container.getCurrentRoute()?.name).toBe('home');
});
