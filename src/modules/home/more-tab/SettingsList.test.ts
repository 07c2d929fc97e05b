/*
 * Checks which rows of the real profile configuration remain for different rights.
 */
import { profileConfig } from '@/modules/profile';
import { filterSettings } from './SettingsList';

/**
 * Labels that have to remain even when all three rights are false.
 */
const always = ['Meus dados', 'Meu benefício', 'Trocar senha', 'Fale conosco'];
const ofWallet = ['Cartão virtual', 'Ativar cartão', 'Trocar senha do cartão'];
const nothing = { hasDependents: false, hasRefund: false, hasWallet: false };

// Each case holds a name, the rights, and the labels expected on top of the constant ones.
test.each([
  ['nothing more', nothing, []],
  ['dependents', { ...nothing, hasDependents: true }, ['Dependentes']],
  ['refunds', { ...nothing, hasRefund: true }, ['Reembolso']],
  ['the wallet', { ...nothing, hasWallet: true }, ofWallet],
  [
    'everything',
    { hasDependents: true, hasRefund: true, hasWallet: true },
    ['Dependentes', 'Reembolso', ...ofWallet],
  ],
])('who has %s finds the rows for it, in their order', (_, rights, others) => {
  // The expected list is cut from the configuration itself, so its order is the configured one,
  // whatever the order in the lists above.
  const all = profileConfig.settings.map(({ label }) => label);
  expect(filterSettings(profileConfig.settings, rights).map(({ label }) => label)).toEqual(
    all.filter((label) => [...always, ...others].includes(label)),
  );
});
