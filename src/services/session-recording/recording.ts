import { sessionRecorder } from '@/platform/session-recorder';
import type { Company } from '@/records/beneficiary';
import { isSwitchedOn } from '@/services/beneficiary/companyFlags';
import { onSessionReset } from '@/services/session-reset';
import { settings } from '@/settings';

/** The present recording. Undefined if nobody is signed in or the company has recordings turned off. */
let recording: object | undefined;
/** True after a person's recording has ended and before the next one begins. */
let isOver = false;
/** The number of visible secret screens. The next one may open before the last one is gone. */
let secretScreens = 0;

/** Records the signed-in person's session if the company has turned recordings on. */
export function recordSession(company: Company | null | undefined): void {
  if (recording || !isSwitchedOn([{ company }], 'HabilitaClarityApp')) return;
  const started = {};
  recording = started;
  isOver = false;
  sessionRecorder.start(settings.CLARITY_KEY, () => {
    if (recording === started) tagSession(company).catch(() => undefined);
  });
}

/** Pauses the recording while something secret is visible. */
export const pauseRecording = () => sessionRecorder.pause();

export async function resumeRecording(): Promise<void> {
  if (!isOver && secretScreens === 0) await sessionRecorder.resume();
}

/** For this many milliseconds a closing screen is still visible. */
const TIME_TO_LEAVE = 1000;

/** Pauses the recording. Gives a function that continues it a moment later. */
export function keepSecret(): () => void {
  secretScreens += 1;
  void pauseRecording();
  const reveal = () => {
    secretScreens -= 1;
    void resumeRecording();
  };
  return () => {
    if (recording) setTimeout(reveal, TIME_TO_LEAVE);
    else reveal();
  };
}

async function tagSession(company: Company | null | undefined) {
  if (company?.businessName) await sessionRecorder.setTag('Empresa', company.businessName);
  if (company?.group?.name) await sessionRecorder.setTag('Cliente', company.group.name);
}

onSessionReset(() => {
  if (!recording) return;
  recording = undefined;
  isOver = true;
  void sessionRecorder.pause();
});
