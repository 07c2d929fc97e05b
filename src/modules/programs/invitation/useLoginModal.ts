import { logEvent } from '@/services/analytics';
import { getItem, setItem } from '@/services/storage';
import { messagesOf, type NudgeMessages } from './messages';

/** The invitation's texts, and its stored answers. The answers count for all people who use this phone. */
export const useLoginModal = () => loginModal;

const COUNT = 'countLoginModal';
const MAY_SHOW = 'showLoginModal';

const loginModal = {
  getModalMessages(profile: string, firstName: string, cpf: string): NudgeMessages {
    const event = events[profile];
    if (event) logEvent(event.name, { tipo_usuario: event.user });
    logEvent('modal_pbm_exibido', { usuario_id: cpf, nome_usuario: firstName });
    return messagesOf(profile, firstName);
  },

  /** How often people have answered "Talvez mais tarde". */
  getCount: () => readCount().catch(() => 0),

  /** Counts one more "Talvez mais tarde". If the count can't be read, it is not changed. */
  async incrementCount(): Promise<number | null> {
    try {
      const count = (await readCount()) + 1;
      await setItem(COUNT, String(count));
      return count;
    } catch {
      return null;
    }
  },

  async getShowModalOption(): Promise<boolean> {
    try {
      const stored = await getItem(MAY_SHOW);
      if (stored === null) await setItem(MAY_SHOW, 'true');
      return stored === null || stored === 'true';
    } catch {
      return true;
    }
  },

  async showModalNeverAgain(mayShow: boolean): Promise<boolean> {
    if (mayShow) return true;
    try {
      await setItem(MAY_SHOW, 'false');
      return false;
    } catch {
      return true;
    }
  },
};

async function readCount(): Promise<number> {
  const stored = await getItem(COUNT);
  if (stored === null) await setItem(COUNT, '0');
  return Number.parseInt(stored ?? '', 10) || 0;
}

const events: Partial<Record<string, { name: string; user: string }>> = {
  PERFIL_1: { name: 'view_modal_pbm_descoberta', user: 'bf_sem_pbm_sem_historico' },
  PERFIL_2: { name: 'view_modal_pbm_ativacao', user: 'bf_sem_pbm' },
  PERFIL_3: { name: 'view_modal_pbm_ativos', user: 'bf_com_pbm' },
};
