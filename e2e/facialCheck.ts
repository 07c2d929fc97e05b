import type { AppPage } from './AppPage';

/** From the terms of a facial check to its end, which the sandbox decides. */
export async function goThroughFacialCheck(app: AppPage): Promise<void> {
  await app.press(/^Li e estou de acordo/);
  await app.press('Avançar');
  await app.press('Iniciar validação');
}
