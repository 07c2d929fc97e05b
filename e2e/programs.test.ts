/*
 * Tests the invitations to the industry's programmes on the home, and the way from a programme's
 * product to a registration. The tests hold back or fail chosen answers of the sandbox to fix the
 * order of events, then compare the app's texts with the logged events and requests. Several
 * people sign in one after the other on the same phone, because what one of them decides about the
 * invitation also counts for the next.
 */
import assert from 'node:assert/strict';
import type { AppPage } from './AppPage';
import { test } from './harness';
import type { SandboxControl } from './SandboxControl';
import { openSignIn, signedIn, signIn, signOut } from './signIn';

const refusal = 'Não quero receber novamente.';

/**
 * Keeps the order of the log but drops events of other kinds, so that these cannot disturb a
 * comparison of the whole list.
 */
async function eventNames(sandbox: SandboxControl): Promise<unknown[]> {
  const events = await sandbox.log('event');
  return events.map(({ name }) => name).filter((name) => String(name).includes('modal_pbm'));
}

async function putOff(app: AppPage): Promise<void> {
  await app.press('Talvez mais tarde');
  // Waits until the invitation is gone, so that the next press does not meet it.
  await app.seesNo('Talvez mais tarde');
}

/** Opens the products of the person's only programme. */
async function openProducts(app: AppPage): Promise<void> {
  await app.press(/^Kellmark/);
  await app.press(/^Orquelo/);
  await app.sees('LOSAJARA 100 MG');
}

/** Sends the registration form of the programme's web page. */
async function registerOnSite({ origin }: SandboxControl, form: Record<string, string>) {
  const body = new URLSearchParams(form);
  const answer = await fetch(`${origin}/program-registration`, { method: 'POST', body });
  assert.match(await answer.text(), /Cadastro concluído/);
}

test('the invitation can be postponed, and after three times refused for everybody on the phone', async ({
  app,
  sandbox,
}) => {
  await sandbox.control('device', { stored: { countLoginModal: '2', loginWithPassword: null } });
  // The invitation depends on this answer. Held back, it comes only after the other suggestion is
  // in front.
  const held = await sandbox.hold({ operation: 'modalStatus' });
  await openSignIn(app);
  await signIn(app, 'isadora.lemos@example.com');
  // The home shows one suggestion at a time, so the second one must not appear.
  await app.sees('Agora não');
  await held.letGo();
  await app.settle();
  await app.page.clock.runFor(2000);
  assert.equal(await app.control('Talvez mais tarde').count(), 0);
  await app.press('Agora não');
  await app.sees('Isadora');
  await sandbox.control('device', { stored: { loginWithPassword: '-100' } });
  assert.equal(await app.control(refusal).count(), 0);
  await putOff(app);

  await signOut(app, sandbox);
  await signIn(app, 'valter.nogueira@example.com');
  // Isadora saw no such control, but her putting it off counts for Valter on the same phone. The
  // press does not close the invitation, so putOff still has to.
  await app.press(refusal);
  await putOff(app);

  await signOut(app, sandbox);
  await signIn(app, 'neide.fontes@example.com');
  await app.press('Mais opções.');
  await app.press(/^Programas da Indústria/);
  await app.press('Ativos');
  await app.sees('ÁCIDO ALENDRÔNICO 70 MG');
  // The next test shows that Neide is normally offered this. Here Valter's refusal comes before
  // her.
  assert.equal(await app.control('Benefícios ativos').count(), 0);
  assert.deepEqual(await eventNames(sandbox), [
    'view_modal_pbm_descoberta',
    'modal_pbm_exibido',
    'view_modal_pbm_ativacao',
    'modal_pbm_exibido',
    'view_modal_pbm_ativos',
    'modal_pbm_exibido',
  ]);
});

test('a late invitation waits until the home is visible', async ({ app, sandbox }) => {
  const held = await sandbox.hold({ operation: 'modalStatus' });
  await openSignIn(app);
  await signIn(app, 'neide.fontes@example.com');
  await app.press('Mais opções.');
  await app.sees('Programas da Indústria');
  await held.letGo();
  await app.settle();
  // Gives an invitation with a delay two seconds to appear, so that the count of 0 means
  // something.
  await app.page.clock.runFor(2000);
  assert.equal(await app.control('Benefícios ativos').count(), 0);
  await app.press('Ir para o início.');
  await app.press('Benefícios ativos');
  await app.sees('ÁCIDO ALENDRÔNICO 70 MG');
});

test('a product is found and registered by WhatsApp or on the programme’s site', async ({
  app,
  sandbox,
}) => {
  await signedIn(app);
  await openProducts(app);
  // The product's name also contains 100, but not 'duo 100', so it has to leave the list.
  await app.fill('Encontre sua medicação', 'duo 100');
  await app.seesNo('LOSAJARA 100 MG');
  await app.press('Clique para voltar para a aba programas');
  await app.press(/^Orquelo/);
  await app.press(/^LOSAJARA 100 MG/);

  await app.press('Tenho prescrição');
  await app.press('Cadastrar pelo whatsapp');
  const [opened] = await sandbox.log('opened');
  // The address is compared in its encoded form, where a space is %20 and the í of benefícios is
  // %C3%AD.
  assert.equal(
    opened?.url,
    'https://wa.me/5511940000003?text=Gostaria%20de%20fazer%20meu%20cadastro%20no%20programa%20Orquelo%20da%20Kellmark%20e%20receber%20benef%C3%ADcios%20exclusivos!',
  );

  await app.press('Cadastrar pelo site');
  await app.seesInPage('Cadastre-se para comprar');
  await app.press('Voltar');
  // The person did not register, so the app asks the same question again.
  await app.press('Tenho prescrição');
  const question = 'WsAcesso_consultPatientAllPrograms';
  // Taken before the page opens, so that known + 1 stands for a request made by this opening.
  const known = (await sandbox.requests(question)).length;
  await app.press('Cadastrar pelo site');
  await app.seesInPage('Cadastre-se para comprar');
  // The app loads the person's registrations, to compare them when the person comes back from the page.
  await sandbox.asked(question, known + 1);
  // Registering any earlier could put the new programme into the list that the app compares with,
  // and the success would go unnoticed.
  await registerOnSite(sandbox, { cpf: '529.982.247-25', medicine: '2' });
  await app.press('Voltar');
  await app.sees('Você foi cadastrado em Orquelo');
  await app.press('Visualizar benefícios');
  await app.press('Ativos');
  await app.sees('LOSAJARA 100 MG');

  for (const { headers } of await sandbox.requests(question)) {
    assert.equal(Object(headers).authorization, 'Bearer [service token]');
  }
});

test('lists that could not be loaded can be loaded again, even if the token was missing', async ({
  app,
  sandbox,
}) => {
  await signedIn(app);
  // Waits for the home's requests, because the home also asks for a token.
  await app.settle();
  // Two requests fail, so one silent repeat would not get past the fault and the error has to
  // show.
  await sandbox.control('answer', { path: '/service-token', status: 500, times: 2 });
  await app.press(/^Kellmark/);
  await app.sees('Ops, algo deu errado!');
  await app.press('Recarregar página');
  await app.press(/^Orquelo/);
  await app.sees('LOSAJARA 100 MG');
  await app.press('Voltar');
  await app.sees('Parcerias');
});
