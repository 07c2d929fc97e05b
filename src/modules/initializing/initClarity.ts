/*
 * Starts the session recorder if a company's parameters ask for it, and tags the session with the
 * company and its group. The flag isStarted is set only once the recorder reports a session URL,
 * so a start that yields none leaves the next call free to try.
 */
import { sessionRecorder } from '@/platform/session-recorder';
import type { Company } from '@/services/beneficiary';
import { settings } from '@/settings';

let isStarted = false;

/** Records the session for companies that have it switched on; once while the app runs. */
export async function initClarity(company: Company | null | undefined): Promise<void> {
  // Without a company or parameters this is undefined, which counts as off.
  const isEnabled = company?.parameters?.some(
    (parameter) => parameter?.name === 'HabilitaClarityApp' && parameter.value === 'true',
  );
  if (isStarted || !isEnabled) return;
  try {
    if (await sessionRecorder.getSessionUrl()) {
      isStarted = true;
      return;
    }
    sessionRecorder.start(settings.CLARITY_KEY, () => tagSession(company).catch(forget));
  } catch {
    forget();
  }
}

async function tagSession(company: Company | null | undefined) {
  if (!(await sessionRecorder.getSessionUrl())) return;
  isStarted = true;
  if (company?.businessName) await sessionRecorder.setTag('Empresa', company.businessName);
  if (company?.group?.name) await sessionRecorder.setTag('Cliente', company.group.name);
}

/** The next sign-in tries again. */
const forget = () => {
  isStarted = false;
};
