/*
 * Runs a table of gateway answers through refusalText, once for each interface, and compares both
 * texts at once.
 */
import { NOT_SAVED, refusalText } from './refusalText';

/**
 * Matches the beginning alone, as the full text isn't exported.
 */
const notAllowed = expect.stringMatching(/^Este cartão não permite favoritar redes/);

// In the old interface a "server message" ends the check before permissions are looked at, so the
// last such row gives NOT_SAVED there but notAllowed in the new one.
test.each([
  [{ code: 200 }, undefined, undefined],
  [{ message: 'sem código' }, undefined, undefined],
  [{ code: 500, message: 'Cannot read property' }, NOT_SAVED, NOT_SAVED],
  [{ code: 403 }, NOT_SAVED, NOT_SAVED],
  [{ code: 403, message: 'O cartão NÃO TEM PERMISSÃO' }, notAllowed, notAllowed],
  [{ code: 403, message: 'Sem permissao para favoritar' }, notAllowed, notAllowed],
  [{ code: 403, message: 'server  message: x' }, NOT_SAVED, 'server  message: x'],
  [{ code: 403, message: 'server message: não tem permissão' }, NOT_SAVED, notAllowed],
  [{ code: 403, message: 'Limite de favoritos' }, 'Limite de favoritos', 'Limite de favoritos'],
])('%j is told as "%s" in the old interface, and as "%s" in the new one', (answer, old, vorna) => {
  expect([refusalText(answer, 'old'), refusalText(answer, 'vorna')]).toEqual([old, vorna]);
});
