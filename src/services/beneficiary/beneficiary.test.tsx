/*
 * Runs the beneficiary service, the app state and the company rules together in their real
 * providers, with only the gateway's answers, the remote config and `addError` under the tests'
 * control. Tests call actions inside `act` and then read `current` again, since each render
 * replaces it. Storage is emptied before each test, but within a test it outlives a single start,
 * which is how restoring is checked.
 */
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { activateConfig } from '@/platform/remote-config';
import {
  AppStateProvider,
  RefundStateProvider,
  useAppState,
  useRefundState,
} from '@/services/app-state';
import {
  IsAllowedToUseRefund,
  IsAllowSendPrescription,
  IsEnablePreUploadPrescriptions,
  ShowBalance,
  ShowSubsidized,
  useIsAllowedUseThirdPartyPaymentAccount,
  useIsRequiredPaymentAccount,
} from '@/services/beneficiary';
import { getClient } from '@/services/graphql';
import { SnackBarContext, type Status, useStatus } from '@/services/status';
import { getItem, setItem } from '@/services/storage';
import { answerOperations } from '../../../test/gateway';
import { BeneficiaryContextProvider, useBeneficiaryService } from '.';

const addError = jest.fn();
/**
 * One client serves all starts in this file.
 */
const client = getClient();

/**
 * The beneficiary provider stands inside `AppStateProvider`, because a refresh also writes the
 * company's parameters into the app state. Only `addError` is replaced in the status.
 */
const Providers = ({ children }: PropsWithChildren) => {
  const status: Status = { ...useStatus(), addError };
  return (
    <SnackBarContext value={status}>
      <ApolloProvider client={client}>
        <AppStateProvider>
          <BeneficiaryContextProvider>{children}</BeneficiaryContextProvider>
        </AppStateProvider>
      </ApolloProvider>
    </SnackBarContext>
  );
};

/**
 * Each call mounts a new tree with fresh React state, like a new launch of the app.
 */
const start = () =>
  renderHook(
    () => {
      const [state, actions] = useBeneficiaryService();
      return { state, actions, app: useAppState() };
    },
    { wrapper: Providers },
  ).result;

const parameter = (name: string, value: string) => ({ name, value, description: '', type: '' });
/**
 * One name fills all ids and the e-mail: `profileOf('bia', '7')` has the address `bia@server` and
 * a company in group 7.
 */
const profileOf = (name: string, groupId: string, parameters: object[] = []) => ({
  id: name,
  beneficiary: {
    id: name,
    person: { name, emails: [{ email: `${name}@server` }], phones: [{ phone: '1' }] },
  },
  company: { id: name, group: { id: groupId, name }, parameters },
});
/**
 * Gives the same profiles to every operation until a test sets another answer.
 */
const answerProfiles = (...profiles: object[]) =>
  answerOperations(() => ({ data: { Beneficiary_profilesByIdentity: profiles } }));

const page = parameter('MeuBeneficioPersonalizado', 'https://page');
/**
 * The value 'false' is deliberate: a parameter turns its feature on by being there.
 */
const ana = profileOf('ana', '42', [page, parameter('PermiteDigitalizacaoApp', 'false')]);
const bia = profileOf('bia', '7');

beforeEach(() => {
  localStorage.clear();
  addError.mockClear();
  // The lists mix texts and numbers, while the profiles have their group ids as texts. Ana's group
  // is 42 and Bia's is 7.
  activateConfig({
    vorna_benefits_authorized_companies: ['42'],
    pharmacy_benefit_not_authorized_companies: [7],
    specific_rules_by_company: ['42', 7],
  });
});

test('the list comes first, and the selected profile once one is selected', async () => {
  answerProfiles(ana, bia);
  const app = start();
  await act(async () => {
    const { getBeneficiary, saveSelectedBeneficiaryProfile } = app.current.actions;
    expect(await getBeneficiary()).toMatchObject([{ id: 'ana' }, { id: 'bia' }]);
    // The index counts from 0 in the loaded list, so 1 is Bia; the list has to be loaded first.
    await saveSelectedBeneficiaryProfile(1);
    expect(await getBeneficiary()).toMatchObject({ id: 'bia' });
  });
  expect(app.current.state.data.currentBeneficiary?.id).toBe('bia');

  // A new start restores both from storage, unless it was told to load new data.
  const next = start();
  await act(async () => {
    // The request for new data holds for one start only: the first call below gives null, the
    // second restores Bia again.
    await next.current.actions.updateBeneficiaryInNextLaunch();
    expect(await next.current.actions.initializeBeneficiaryData()).toBeNull();
    expect(await next.current.actions.initializeBeneficiaryData()).toMatchObject({ id: 'bia' });
  });
});

test('a refresh brings the company, its switches and the own data of the user', async () => {
  const user = { name: 'Ana Maria', email: 'ana@own', mobileNumber: '+5511' };
  // Has to be stored before the refresh, which puts these values ahead of those from the server.
  await setItem('sso_profile_data', JSON.stringify(user));
  answerProfiles(ana, bia);
  const app = start();
  const refresh = async () => {
    // Isn't awaited, and `void` keeps `act` synchronous, so that the loading state can be seen
    // before the answer arrives.
    act(() => void app.current.actions.updateBeneficiary());
    expect(app.current.state.loading).toBe(true);
    await waitFor(() => expect(app.current.state.loading).toBe(false));
  };

  await refresh();
  expect(app.current.state).toMatchObject({
    beneficiary: {
      person: {
        name: 'Ana Maria',
        emails: [{ email: 'ana@own' }, { email: 'ana@server' }],
        phones: [{ phone: '+5511' }, { phone: '1' }],
      },
    },
    customBenefitsHTML: 'https://page',
    isBeneficiaryVorna: true,
    isPharmacyAuthorized: true,
  });
  expect(app.current.app.companyFeatureToggle.PermiteDigitalizacaoApp?.value).toBe('false');
  // The flag is there although its value is 'false'.
  expect(app.current.actions.getFeatureFlag('PermiteDigitalizacaoApp')).toBeDefined();
  // This list ignores group ids that are texts.
  expect(app.current.actions.showSubsidized()).toBe(true);
  expect(await getItem('update_profile_data')).toBe('{"updateProfile":true}');

  await act(() => app.current.actions.saveSelectedBeneficiaryProfile(1));
  await refresh();
  // Nothing of Ana's company may remain: Bia's has no page parameter, isn't in the wallet's list,
  // and its group 7 is barred from the pharmacy benefit.
  expect(app.current.state).toMatchObject({
    customBenefitsHTML: '',
    isBeneficiaryVorna: false,
    isPharmacyAuthorized: false,
  });
  // Here the list does apply, because it has 7 as a number.
  expect(app.current.actions.showSubsidized()).toBe(false);
});

test('a refresh keeps the selected profile when one before it has ended', async () => {
  answerProfiles(ana, bia);
  const app = start();
  await act(async () => {
    await app.current.actions.getBeneficiary();
    await app.current.actions.saveSelectedBeneficiaryProfile(1);
  });
  const refresh = async () => {
    await act(() => app.current.actions.updateBeneficiary());
    return app.current.state.data.currentBeneficiary?.id;
  };
  // Bia moves from index 1 to index 0, and Caio takes her old place. A selection kept by index
  // alone would switch to Caio, so the refresh has to find her again and store the new index. The
  // second refresh shows that the stored index is right for the next load, too.
  answerProfiles(bia, profileOf('caio', '7'));
  expect([await refresh(), await refresh()]).toEqual(['bia', 'bia']);
  expect(await getItem('selected_profile')).toBe('{"index":0}');
});

test('no feature disappears after a refresh in which a field has failed', async () => {
  answerProfiles(ana);
  const app = start();
  await act(() => app.current.actions.updateBeneficiary());
  // A partial answer: the profile arrives, but its company is null and the error's path names that
  // field. The parameters from the first refresh have to survive this.
  const data = { Beneficiary_profilesByIdentity: [{ ...ana, company: null }] };
  const path = ['Beneficiary_profilesByIdentity', 0, 'company'];
  answerOperations(() => ({ data, errors: [{ message: 'Internal server error', path }] }));
  await act(() => app.current.actions.updateBeneficiary());
  expect(app.current.actions.getFeatureFlag('PermiteDigitalizacaoApp')).toBeDefined();
});

test('a failed request keeps the data; only a lost connection is told', async () => {
  const app = start();
  // The server was reached and refused, so the failure shows in `error` and no message appears.
  answerOperations(() => ({ data: null, errors: [{ message: 'Sem acesso' }] }));
  await act(async () => expect(await app.current.actions.getBeneficiary()).toBeNull());
  expect(app.current.state.error).toBe(true);
  expect(addError).not.toHaveBeenCalled();

  // Throwing stands for a request that never got an answer. The result is null as before, but now
  // the user is told.
  answerOperations(() => {
    throw new Error('offline');
  });
  await act(async () => expect(await app.current.actions.getBeneficiary()).toBeNull());
  expect(addError).toHaveBeenCalledWith({
    message: 'Ooops, erro de conexão! Verifique sua conexão com a internet.',
  });
});

test('company rules take any value that is not empty for on', () => {
  const { result } = renderHook(
    () => ({
      app: useAppState(),
      prescriptions: IsAllowSendPrescription(),
      preUpload: IsEnablePreUploadPrescriptions(),
      refund: IsAllowedToUseRefund(),
      account: useIsRequiredPaymentAccount(),
      otherAccount: useIsAllowedUseThirdPartyPaymentAccount(),
      balance: ShowBalance(),
      subsidized: ShowSubsidized(),
    }),
    { wrapper: Providers },
  );
  // Leaves out `app`, so that the comparisons cover the rules' answers alone.
  const rules = () => {
    const { app, ...answers } = result.current;
    return answers;
  };
  const allOff = {
    prescriptions: false,
    preUpload: false,
    refund: false,
    account: false,
    otherAccount: false,
    balance: false,
  };
  // Without any parameters everything is off except `subsidized`, which is on unless the config's
  // list rules it out.
  expect(rules()).toEqual({ ...allOff, subsidized: true });

  activateConfig({ prescription: { active: 'true' }, specific_rules_by_company: [0] });
  act(() => {
    result.current.app.saveCompanyFeatureToggle({
      PermiteDigitalizacaoApp: { value: 'false' },
      NovaApiReceitas: { value: 'true' },
      PermiteReembolso: { value: '' },
    });
    // Adds to the entries saved just before, even within the same `act`. The refund is on through
    // `allowRefund`, although `PermiteReembolso` is empty; the empty
    // `allowThirdPartyPaymentAccount` stays off.
    result.current.app.saveCompanyFeatureToggle({
      allowRefund: { value: true },
      requirePaymentAccount: { value: 'true' },
      allowThirdPartyPaymentAccount: { value: '' },
    });
    result.current.app.saveExtractFeatureToggle({ showBalance: true });
  });
  expect(rules()).toEqual({
    prescriptions: true,
    preUpload: false,
    refund: true,
    account: true,
    otherAccount: false,
    balance: true,
    subsidized: false,
  });

  // An object where a list is expected counts as no list, so `subsidized` is on again.
  activateConfig({ specific_rules_by_company: { wrong: 'kind' } });
  act(() => {
    // Set before the reset to show that this value outlasts it, while the company's parameters go.
    result.current.app.handleRefreshExtract(true);
    result.current.app.resetContext();
  });
  expect(rules()).toEqual({ ...allOff, subsidized: true });
  // After a reset the route context is an empty record, not the null it starts with.
  expect(result.current.app).toMatchObject({ routeContext: {}, isNeededToRefreshExtract: true });
});

test('the state and the city of a refund change on their own', () => {
  const { result } = renderHook(useRefundState, { wrapper: RefundStateProvider });
  act(() => result.current[1].setState({ name: 'SP' }));
  act(() => result.current[1].setCity({ name: 'Santos' }));
  expect(result.current[0]).toEqual({ state: { name: 'SP' }, city: { name: 'Santos' } });
  // Clears only the city. `toEqual` takes a member that is undefined for a missing one.
  act(() => result.current[1].setCity());
  expect(result.current[0]).toEqual({ state: { name: 'SP' } });
});
