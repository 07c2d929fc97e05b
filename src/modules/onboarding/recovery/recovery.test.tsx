/*
 * Tests the recovery and unlocking of an account at two levels. Tables of inputs check the pure
 * functions for passwords, the masking of e-mails and the search text. The other tests render
 * screens whose requests a sandbox answers, and judge a step by the current route or by a text on
 * the screen. Where the check of the face matters, a test subscribes to `livenessOpened`, replies
 * with an approval and unsubscribes at the end.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { livenessEvent } from '@/flows/liveness/livenessEvent';
import { simulatedDevice } from '@/platform/simulated-device';
import { ThemeProvider } from '@/theme';
import { renderSignedIn } from '../../../../test/renderSignedIn';
import { answerAsSandbox, sandbox } from '../../../../test/sandbox';
import { UnlockTermAccept } from '../unlock/UnlockTermAccept';
import { withoutSigns } from '../unlock/usePasswordBlocked';
import { hideEmail } from './hideEmail';
import { meetsCriteria, rules } from './passwordRules';
import { RecoveryPasswordConfirmIdentityScreen } from './RecoveryPasswordConfirmIdentityScreen';
import { RecoveryPasswordScreen } from './RecoveryPasswordScreen';
import { isSmsPasswordRight } from './smsPasswordRules';

// The third column lists the rules that must fail, and the last the overall verdict. They can
// differ: a wrong confirmation, or 31 characters in the row with 23 times "x", misses no listed
// rule and is still refused. The row with "É" shows that an accented capital doesn't count as an
// uppercase letter.
test.each([
  ['Senha@12', 'Senha@12', [], true],
  ['Senha@12', 'Senha@1', [], false],
  ['Senha@1', 'Senha@1', ['8 caracteres'], false],
  ['senha@12', 'senha@12', ['Incluir ao menos uma letra maiúscula'], false],
  ['Ésenha@1', 'Ésenha@1', ['Incluir ao menos uma letra maiúscula'], false],
  ['SENHA@12', 'SENHA@12', ['Incluir ao menos uma letra minúscula'], false],
  ['Senha@ab', 'Senha@ab', ['Incluir ao menos um número'], false],
  [`Senha@12${'x'.repeat(23)}`, `Senha@12${'x'.repeat(23)}`, [], false],
  ['Senha$-1', 'Senha$-1', ['Incluir ao menos um caractere especial (@#%!)'], false],
])('the new password %s, confirmed by %s, misses %j', (password, confirmation, missed, isRight) => {
  const unmet = rules.filter(({ isMet }) => !isMet(password)).map(({ text }) => text);
  expect(unmet).toEqual(missed);
  expect(meetsCriteria(password, confirmation)).toBe(isRight);
});

// These rules are looser than the ones above: `Abcdefg1` has no special character and passes. The
// refused rows lack, in turn, a capital, a number, an eighth character and an equal confirmation.
test.each([
  ['Abcdefg1', 'Abcdefg1', true],
  ['abcdefg1', 'abcdefg1', false],
  ['Abcdefgh', 'Abcdefgh', false],
  ['Abcdef1', 'Abcdef1', false],
  ['Abcdefg1', 'Abcdefg2', false],
])(
  'after an SMS, the password %s with the confirmation %s is accepted: %s',
  (password, confirmation, isRight) => {
    expect(isSmsPasswordRight(password, confirmation)).toBe(isRight);
  },
);

test.each([
  ['maria@example.com', 'm***a@example.com'],
  ['ana@example.com', 'a*a@example.com'],
  ['jo@example.com', 'jo@example.com'],
  ['a@b@c.com', 'a@b@c.com'],
  ['sem arroba', 'sem arroba'],
  ['', ''],
])('%s is shown as %s', (email, shown) => expect(hideEmail(email)).toBe(shown));

test.each([
  ['529.982.247-25', '52998224725'],
  ['52998224725', '52998224725'],
  ['um  nome', 'um nome'],
])('the account of %s is searched by %s', (typed, asked) =>
  expect(withoutSigns(typed)).toBe(asked),
);

/**
 * Waits for the label to appear before pressing it, so a step can follow directly on one that
 * opens another screen.
 */
const press = async (label: string) => fireEvent.press(await screen.findByText(label));

test('a code by SMS leads to a new password, and a wrong code to an error', async () => {
  // `initial: false` keeps the navigator's first screen below the SMS screen instead of making the
  // SMS screen the bottom of the stack.
  const { sandbox, place } = await renderSignedIn('52998224725', {
    name: 'onboarding',
    params: {
      initial: false,
      screen: 'onboarding/recover-password-confirm-sms',
      params: { mobileNumber: '+5511987010001', userId: 1 },
    },
  });
  const code = async (text: string) =>
    fireEvent.changeText(await screen.findByLabelText('Digite aqui o código de 6 digitos'), text);
  simulatedDevice.change({ captcha: 'error' });
  await press('Reenviar código');
  await screen.findByText('Ocorreu um problema com a verificação. Por favor tente novamente.');
  // The press on the link still counts: after the next captcha a new code is sent.
  simulatedDevice.change({ captcha: 'token' });
  // The wrong code stays in the field for two presses. The first press ends in a new code being
  // sent, and the second has `111111` checked and refused.
  await code('111111');
  await press('CONTINUAR');
  await screen.findByText('Token enviado com sucesso!');
  // The resend whose captcha failed must not have reached the service, so one request is right
  // here although two buttons were pressed.
  expect(await sandbox.requests('sendSmsVerificationCode')).toHaveLength(1);

  await press('CONTINUAR');
  await screen.findByText('Ooops, o token informado é inválido.');
  await code('123456');
  await press('CONTINUAR');
  await waitFor(() => expect(place().name).toBe('onboarding/recover-password-confirm-by-sms'));
  fireEvent.changeText(await screen.findByLabelText('Nova senha'), 'Abcdefg1');
  fireEvent.changeText(screen.getByLabelText('Repita a senha'), 'Abcdefg1');
  // Prepares an answer without a result for the next `resetPassword`. It is used up by the first
  // press, so the second press of the same button succeeds and leads to the login.
  await sandbox.control('answer', { operation: 'resetPassword', data: { resetPassword: null } });
  await press('ALTERAR SENHA');
  await screen.findByText('Erro ao enviar. Tente novamente mais tarde');
  await press('ALTERAR SENHA');
  await waitFor(() => expect(place().name).toBe('onboarding/login'));

  // The way back leads to the welcome screen below, not to a second one above the old screens.
  fireEvent.press(await screen.findByHintText('Voltar para a tela anterior'));
  await waitFor(() => expect(place().name).toBe('onboarding/welcome'));
  // Hidden elements are included because screens further down the stack are hidden, and a second
  // welcome screen there would otherwise go unnoticed.
  expect(screen.getAllByText('Criar conta', { includeHiddenElements: true })).toHaveLength(1);
});

test('accepting the terms and a check of the face unblock an account', async () => {
  answerAsSandbox();
  // Plays the part of the face check: as soon as it is opened, its document and flow are compared
  // and it is approved.
  const stop = livenessEvent.livenessOpened.subscribe(({ document, flow }) => {
    expect([document, flow]).toEqual(['74196325882', 'unlockPassword']);
    livenessEvent.livenessStatus.tell('APPROVED');
  });
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen
          name="terms"
          component={UnlockTermAccept}
          initialParams={{ document: '74196325882' }}
        />
        <Stack.Screen name="onboarding/welcome">{() => null}</Stack.Screen>
        <Stack.Screen name="onboarding/success-unlock-password">
          {() => <Text>Unlocked</Text>}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: ThemeProvider },
  );
  expect(screen.getByRole('button', { name: 'Avançar' })).toBeDisabled();
  fireEvent.press(screen.getByRole('checkbox'));
  await press('Avançar');
  await screen.findByText('Unlocked');
  stop();
  expect(await sandbox.requests('/request/v1/consentreceipts')).toHaveLength(1);
});

// A row gives the button that starts the request, the screen under test, and the field that names
// the request to hold back.
test.each([
  ['account', 'Buscar minha conta', RecoveryPasswordScreen, 'Beneficiary_profilesByIdentity'],
  ['identity', 'Confirmar identidade', RecoveryPasswordConfirmIdentityScreen, 'users'],
  ['unlocking', 'Avançar', UnlockTermAccept, 'users'],
])(
  'an answer about the %s that comes after people went back opens nothing',
  async (_case, button, component, field) => {
    jest.useFakeTimers();
    let release = () => {};
    // The executor runs at once, so `release` already resolves the promise when the test calls it
    // later.
    const held = new Promise<void>((resolve) => {
      release = resolve;
    });
    const asked: string[] = [];
    // The name is noted before the wait, so a request that is still held back can be seen in
    // `asked`.
    answerAsSandbox(async (name, reply) => {
      asked.push(name);
      if (name === `${field} by identity`) await held;
      return reply();
    });
    const stop = livenessEvent.livenessOpened.subscribe(() =>
      livenessEvent.livenessStatus.tell('APPROVED'),
    );
    const container = createNavigationContainerRef<ParamListBase>();
    const document = '74196325882';
    // Starts with `check` on top of `login`, so that going back has a place to lead to. The other
    // routes are the ones that a late answer might open.
    render(
      <NavigationContainer
        ref={container}
        initialState={{ routes: [{ name: 'login' }, { name: 'check', params: { document } }] }}
      >
        <Stack.Navigator>
          <Stack.Screen name="login">{() => null}</Stack.Screen>
          <Stack.Screen name="check" component={component} />
          <Stack.Screen name="onboarding/confirm-identity">{() => null}</Stack.Screen>
          <Stack.Screen name="onboarding/new-password">{() => null}</Stack.Screen>
          <Stack.Screen name="onboarding/welcome">{() => null}</Stack.Screen>
          <Stack.Screen name="onboarding/success-unlock-password">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>,
      { wrapper: ThemeProvider },
    );
    // Moves the fake clock by two seconds and lets pending promises run, inside `act` so that
    // React applies the updates.
    const pass = () => act(() => jest.advanceTimersByTimeAsync(2000));
    // `queryAll` gives an empty list where a screen has no such control, so the same steps serve
    // all three screens.
    for (const box of screen.queryAllByRole('checkbox')) fireEvent.press(box);
    for (const cpf of screen.queryAllByLabelText('Campo para inserir o CPF')) {
      fireEvent.changeText(cpf, '36521478982');
    }
    fireEvent.press(screen.getByText(button));
    await pass();
    // Proves that the request was under way. Without this check the test would also pass if the
    // button had done nothing.
    expect(asked).toContain(`${field} by identity`);
    // The order matters: the person leaves first, and the answer is released after that.
    act(() => container.goBack());
    release();
    await pass();
    expect(container.getCurrentRoute()?.name).toBe('login');
    stop();
    jest.useRealTimers();
  },
);

/**
 * The tests above can use this constant because their callbacks run after the whole module has
 * been evaluated.
 */
const Stack = createNativeStackNavigator();
