/*
 * Registers new people, and checks that each ends up with one account despite double taps, lost
 * answers and refused data. The form has two pages: begin opens the app and fills in the first,
 * finish fills in the second and sends it, and register does both. Tests call them separately when
 * something has to happen in between. Answers must be prepared or held before the press that sends
 * the request.
 */
import type { AppPage } from './AppPage';
import { goThroughFacialCheck } from './facialCheck';
import { test } from './harness';
import type { SandboxControl } from './SandboxControl';
import { signIn } from './signIn';

const igor = { name: 'Igor Batista', cpf: '27182818205', email: 'igor.novo@exemplo.com.br' };
/** Helena's company asks for an enrolment number and a facial check. */
const helena = {
  name: 'Helena Duarte',
  cpf: '31415926590',
  email: 'helena.nova@exemplo.com.br',
  enrollment: 'CS2024',
};

test('registers, confirms the e-mail and signs in', async ({ app, sandbox }) => {
  await begin(app, igor);
  // Keyboards and copied texts add blanks.
  await app.fill('Campo E-mail. É Obrigatório.', `${igor.email} `);
  // A double tap must ask for one account only, which expectCreations checks below.
  await app.pressTwice('continuar');
  await app.sees('Enviamos um email para você.');
  await expectCreations(sandbox, 1);
  await app.press('Fechar');

  const [mail] = await sandbox.log('mail');
  // Opening the link from the mail confirms the address. If no mail was sent, fetch rejects the
  // text "undefined", and the test fails here.
  await fetch(String(mail?.link));
  await app.press('Entrar');
  await signIn(app, igor.email);
  await app.sees('Aceitar');
});

test('tells people who have opened the sign-in that their account was created', async ({
  app,
  sandbox,
}) => {
  await begin(app, igor);
  const held = await sandbox.hold({ operation: 'createProfiledUser' });
  await finish(app, igor);
  await held.asked();
  // The first press returns to the first page, the second leaves the form, while the creation is
  // still waiting for its answer.
  await app.press('Voltar');
  await app.press('Voltar');
  await app.press('Entrar');
  await app.sees('Acessar conta');
  await held.letGo();
  await app.sees('Enviamos um email para você.');
  // The message must not take the person away from the sign-in.
  await app.sees('Acessar conta');
});

test('counts an account as created if only the answer was lost', async ({ app, sandbox }) => {
  await begin(app, igor);
  const held = await sandbox.hold({ operation: 'createProfiledUser' });
  await finish(app, igor);
  await held.asked();
  // Takes the page's clock past the app's waiting time, so the person sees an error although the
  // request is still held. After it is let go, repeating it must report success and not an address
  // in use.
  await app.page.clock.runFor(31_000);
  await app.sees('Houve um problema ao fazer o cadastro');
  await held.letGo();
  await app.press('continuar');
  await app.sees('Enviamos um email para você.');
});

test('asks for a facial check and the enrolment number first', async ({ app, sandbox }) => {
  await register(app, { ...helena, enrollment: 'CS1' });
  // Limited to the dialog, because the form has a button of the same name.
  await app.page.getByRole('dialog').getByRole('button', { name: 'Voltar' }).click();

  await sandbox.control('liveness', { result: 'failed', by: 'socket' });
  await app.press('continuar');
  await goThroughFacialCheck(app);
  await app.press('Tentar Novamente');
  // A failed facial check must end the attempt before an account is asked for.
  await expectCreations(sandbox, 0);

  await sandbox.control('liveness', { result: 'approved', by: 'socket' });
  await app.press('continuar');
  await goThroughFacialCheck(app);
  // The check is passed now, so CS1 reaches the service and is refused. This is the first of the
  // two creations counted at the end.
  await app.sees('O número de matrícula informado não confere. Consulte seu RH e tente novamente.');

  // This request fails after the account has been created, so the person may still go on.
  await sandbox.control('answer', { operation: 'UpdateUser', drop: true });
  await finish(app, helena);
  await goThroughFacialCheck(app);
  await app.sees('Enviamos um email para você.');
  await expectCreations(sandbox, 2);
});

test("shows which data are already in use, keeps the form's values and accepts the correction", async ({
  app,
  sandbox,
}) => {
  // Lets the next creation fail with the given fields. It serves one request, so it is called
  // again before each refusal.
  const refuse = (validation: object) =>
    sandbox.control('answer', {
      operation: 'createProfiledUser',
      errors: [{ message: 'validation', extensions: { category: 'validation', validation } }],
    });

  await register(app, { ...igor, cpf: '52998224725' });
  await app.sees('O CPF já está sendo usado!');
  await type(app, 'Campo CPF. É Obrigatório.', igor.cpf);

  // The phone number belongs to the first page and the e-mail to the second. With both taken, the
  // person is led back to the first, so both pages have to be sent again.
  await refuse({ phoneNumber: ['taken'], email: ['taken'] });
  await app.press('continuar');
  await finish(app, igor);
  await app.sees('Este número de telefone já está sendo usado!');
  await type(app, 'Campo Número de telefone', '21987654321');

  await refuse({ email: ['taken'] });
  await app.press('continuar');
  await finish(app, igor);
  await app.sees('Email já está sendo usado!');
  // Here only the e-mail was refused, so the second page is still open and begin's fields need no
  // visit.
  await finish(app, { email: 'igor.outro@exemplo.com.br' });
  await app.sees('Enviamos um email para você.');
});

test('stops if the person has no company or the service does not answer', async ({
  app,
  sandbox,
}) => {
  await sandbox.control('answer', { path: '/service-token', drop: true });
  await begin(app, { ...igor, cpf: '16180339805' });
  await app.sees('Houve um erro interno, tente novamente mais tarde!');
  // The token request was dropped only once. The second press gets through and receives the real
  // answer, that this CPF has no company.
  await app.press('continuar');
  await app.sees('Não foi possivel encontrar sua empresa!');
});

type NewPerson = { name: string; cpf: string; email: string; enrollment?: string };

async function register(app: AppPage, person: NewPerson) {
  await begin(app, person);
  await finish(app, person);
}

async function begin(app: AppPage, { name, cpf }: NewPerson) {
  await app.open();
  await app.press('Criar conta');
  await app.fill('Campo Nome e Sobrenome. É Obrigatório.', name);
  await type(app, 'Campo CPF. É Obrigatório.', cpf);
  await type(app, 'Campo Número de telefone', '11987651234');
  await app.press(/^Li e estou de acordo/);
  await app.press('continuar');
}

async function finish(
  app: AppPage,
  { email, enrollment }: Pick<NewPerson, 'email' | 'enrollment'>,
) {
  await app.fill('Campo E-mail. É Obrigatório.', email);
  // Only some companies ask for the number, and the field is left alone if none is given.
  if (enrollment) await app.fill('Campo Número de Matrícula. É Obrigatório.', enrollment);
  await app.press('continuar');
}

/** Types one digit after the other, because the field adds its mask after each digit. */
async function type(app: AppPage, label: string, digits: string) {
  // Typing adds to what is there, so a corrected value needs an empty field first.
  await app.fill(label, '');
  await app.field(label).pressSequentially(digits);
}

/**
 * Counts once and does not wait, so call it after the screen has shown the outcome.
 */
async function expectCreations(sandbox: SandboxControl, count: number) {
  const { length } = await sandbox.requests('createProfiledUser');
  if (length !== count) throw new Error(`${length} accounts were asked for, not ${count}`);
}
