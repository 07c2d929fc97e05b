/*
 * Runs the invitation screen against a sandbox server, from the pressed row to the logged mails.
 * The first test has one of two invitations refused and checks that the second try sends just that
 * one; the other checks that the last step cannot be completed while earlier data are missing.
 * Both use the same family, and the helpers find elements by their visible Portuguese texts and
 * labels, so a changed wording breaks them.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderSignedIn } from '../../../../test/renderSignedIn';
import { turns } from '../../../../test/turns';

/**
 * `identityPatched` decides whether the CPF is already filled in when the sheet opens: it is for
 * Caio and is not for Elisa.
 */
const dependent = (id: string, name: string, identity: string, identityPatched: boolean) => ({
  id,
  identityPatched,
  activeCard: { number: id },
  person: { shortName: name, identity },
});
/**
 * Nina has no active card, so she must not appear in the list.
 */
const regina = {
  person: { name: 'Regina', identity: '90461735261' },
  dependents: [
    dependent('25102', 'CAIO AZEVEDO', '81520394624', true),
    dependent('25103', 'ELISA AZEVEDO', '73619482519', false),
    { ...dependent('25104', 'NINA AZEVEDO', '64728591328', true), activeCard: null },
  ],
};

const open = () =>
  renderSignedIn('90461735261', {
    name: 'onboarding',
    params: {
      screen: 'onboarding/owner-invite-dependents',
      params: { beneficiary: { beneficiary: regina } },
    },
  });

const press = async (name: string) => fireEvent.press(await screen.findByText(name));
const type = async (field: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(`Digite o ${field} do(a) dependente`), text);

/**
 * The close button stands for the whole sheet. Waiting for it to vanish keeps the next press from
 * reaching a sheet that is still open.
 */
const sheetIsGone = () => waitFor(() => expect(screen.queryByLabelText('Fechar')).toBeNull());

/**
 * Goes through the three steps in their fixed order. It needs a sheet that opens at the CPF, which
 * holds at the start and after each completed dependent.
 */
const complete = async (name: string, cpf: string, email: string) => {
  await press(name);
  await type('CPF', cpf);
  await press('PRÓXIMO');
  await type('telefone', '11987010099');
  await press('PRÓXIMO');
  await type('e-mail', email);
  await press('CONCLUIR');
  await sheetIsGone();
};

test('invites several dependents at once, and then only the refused dependents again', async () => {
  const { sandbox, place } = await open();
  await complete('Caio Azevedo', '81520394624', 'caio@example.com');
  // The address is typed with a space, and the mail log at the end expects it without one.
  await complete('Elisa Azevedo', '73619482519', 'elisa @example.com');
  expect(screen.queryByText('Nina Azevedo')).toBeNull();

  // Elisa's invitation is refused while Caio's has no answer yet.
  const held = await sandbox.hold({ operation: 'Myprofile_sendInvitation' });
  await sandbox.control('answer', { operation: 'Myprofile_sendInvitation', status: 500 });
  // The invitations have the names that are known, even if the answers before them lack the names.
  const operation = 'Beneficiary_updateDependent';
  const nameless = { operation, failing: [`${operation}.person`] };
  // One answer for each of the two updates. Without a person in the answer, the name has to come
  // from the family that is already loaded.
  for (const answer of [nameless, nameless]) await sandbox.control('answer', answer);
  await press('Enviar convites');
  await held.asked();
  await turns();
  // The error text appears only after both invitations have an answer, so the held one must be
  // released before the text is looked for.
  await held.letGo();
  await screen.findByText('Ooops, algo deu errado! Tente novamente mais tarde.');
  const selected = ['Caio Azevedo', 'Elisa Azevedo'].filter(
    (name) => screen.getByLabelText(name).props.accessibilityState?.selected,
  );
  // Counts the marks without naming a dependent, since the two requests run side by side and
  // either may be the refused one.
  expect(selected).toHaveLength(1);
  expect(await sandbox.log('mail')).toHaveLength(1);

  await press('Enviar convites');
  await waitFor(() => expect(place().name).toBe('onboarding/invites-sent'));
  // Two mails in all: one from the first try and one from the second. Sending the accepted
  // invitation again would make three.
  const mails = await sandbox.log('mail');
  expect(mails.map(({ to, name }) => `${name} <${to}>`).sort()).toEqual([
    'CAIO AZEVEDO <caio@example.com>',
    'ELISA AZEVEDO <elisa@example.com>',
  ]);
});

test('an e-mail address alone does not complete an invitation', async () => {
  await open();
  await press('Caio Azevedo');
  await press('PRÓXIMO');
  await type('telefone', '11987010099');
  await press('PRÓXIMO');
  fireEvent.press(screen.getByLabelText('Fechar'));
  await sheetIsGone();

  // The sheet opens at the step at which it was closed.
  await press('Elisa Azevedo');
  // The sheet is already at the e-mail, but Elisa's CPF is not confirmed and her phone was never
  // typed, so the button has to stay disabled.
  await type('e-mail', 'elisa@example.com');
  expect(screen.getByRole('button', { name: 'CONCLUIR' })).toBeDisabled();
  expect(screen.getByText('Volte e complete os dados anteriores.')).toBeTruthy();
});
