import type { AppPage } from './AppPage';

/** Accepts the terms of a facial check and goes on to its end. The sandbox decides the result. */
export async function goThroughFacialCheck(app: AppPage): Promise<void> {
  await app.press(/^Li e estou de acordo/);
  await app.press('Avançar');
  await app.press('Iniciar validação');
}
