import { sessionRecorder } from '@/platform/session-recorder';
import type { Company } from '@/records/beneficiary';
import { isSwitchedOn } from '@/services/beneficiary/companyFlags';
import { onSessionReset } from '@/services/session-reset';
import { settings } from '@/settings';

/** What is being recorded; nothing while nobody is signed in whose company has it switched on. */
let recording: object | undefined;
/** The last person's recording has ended, and nobody else's has begun. */
let isOver = false;
/** Screens in front that must not be recorded: one may come before the last one has gone. */
let secretScreens = 0;

/** Records the signed-in person's session if their company has that switched on. */
export function recordSession(company: Company | null | undefined): void {
  if (recording || !isSwitchedOn([{ company }], 'HabilitaClarityApp')) return;
  const started = {};
  recording = started;
  isOver = false;
  sessionRecorder.start(settings.CLARITY_KEY, () => {
    if (recording === started) tagSession(company).catch(() => undefined);
  });
}

/** While something is in sight that must not be recorded. */
export const pauseRecording = () => sessionRecorder.pause();

export async function resumeRecording(): Promise<void> {
  if (!isOver && secretScreens === 0) await sessionRecorder.resume();
}

/** A screen that is left stays in sight while it moves away. */
const TIME_TO_LEAVE = 1000;

/** Leaves out what is seen until the function that it gives is called, and a moment longer. */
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
