/** The gateway's answer to a change of a favourite. */
type Answer = { code?: number | null; message?: string | null } | null | undefined;

export const NOT_SAVED =
  'Ocorreu um erro na hora de favoritar o estabelecimento. Tente novamente mais tarde.';

const NOT_ALLOWED =
  'Este cartão não permite favoritar redes. Selecione outro cartão ativo para gerenciar favoritos ou entre em contato com seu RH.';

/** Tells the user why a favourite wasn't changed. Gives undefined if it was changed. */
export function refusalText(answer: Answer, look: 'old' | 'vorna'): string | undefined {
  const { code, message } = answer ?? {};
  if (!code || code < 400) return undefined;
  if (code !== 403 || !message) return NOT_SAVED;
  if (look === 'old' && /server\s*message/.test(message)) return NOT_SAVED;
  return isAboutPermission(message.toLowerCase()) ? NOT_ALLOWED : message;
}

const isAboutPermission = (message: string) =>
  /permiss[aã]o.*favorit/.test(message) || /n[aã]o tem permiss[aã]o/.test(message);
