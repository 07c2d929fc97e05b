/*
 * Leads a check through its views and reports one status for it. Once a session exists, a socket
 * listens for its result; after the page is closed, a timer also asks for it once. Both ways, and
 * the cancel button, end in finish, where isOver lets only the first one through. The view decides
 * which screen LivenessCheck draws and whether the timer runs.
 */
import { useEffect, useRef, useState } from 'react';
import { useOneTrustSendAgreements } from '@/flows/consent';
import { signOut } from '@/flows/sign-out';
import { failureText, INTERNAL_ERROR } from '@/services/connectivity';
import { useExclusive } from '@/services/exclusive';
import { useLatest } from '@/services/timing';
import { listenForResult } from './listenForResult';
import { LivenessEvents, type LivenessOpening, livenessEvent } from './livenessEvent';
import type { LivenessStatus } from './types';
import { useCreateLiveness } from './useCreateLiveness';
import { useLivenessResult } from './useLivenessResult';

type Session = { id: string; livenessUrl: string };
type View = 'terms' | 'tutorial' | 'page' | 'waiting' | 'error';

/** How many milliseconds to wait for the result after the person has closed the page. */
const PATIENCE = 10_000;

const { tell } = livenessEvent[LivenessEvents.VerifyStatus];

/**
 * A facial check from its terms to its result. Answers that come after the check was closed or replaced
 * by another one are ignored.
 */
export function useLivenessCheck({ navigation, ...request }: LivenessOpening, hide: () => void) {
  const [view, setView] = useState<View>('terms');
  const [session, setSession] = useState<Session>();
  /** Why the last attempt to create a session has failed. */
  const [failure, setFailure] = useState<string>();
  const { mutateAsync: sendConsent, isLoading: isSendingConsent } = useOneTrustSendAgreements();
  const { createLivenessAsync } = useCreateLiveness();
  const { getLivenessResultAsync } = useLivenessResult();
  const isOver = useRef(false);

  useEffect(() => {
    // Set again on mount, because React's strict mode runs the cleanup once and then the effect
    // anew, while the ref keeps its value.
    isOver.current = false;
    return () => {
      isOver.current = true;
    };
  }, []);

  // A failure keeps the check open on its error view; the other statuses hide it.
  const finish = (status: LivenessStatus) => {
    if (isOver.current) return;
    isOver.current = true;
    if (status === 'FAILED') setView('error');
    else hide();
    tell(status);
  };
  // finish is new at each render. Used directly as a dependency, it would reconnect the socket and
  // restart the timer each time; the ref keeps both running.
  const latestFinish = useLatest(finish);

  const sessionId = session?.id;
  useEffect(() => {
    if (!sessionId) return;
    return listenForResult(sessionId, (approved) => latestFinish.current(statusOf(approved)));
  }, [sessionId, latestFinish]);

  useEffect(() => {
    if (view !== 'waiting' || !sessionId) return;
    const ask = async () => {
      const answer = await getLivenessResultAsync(sessionId).catch(() => undefined);
      // Data with a null result gives FAILED, but a rejected query or one without data gives
      // CANCELLED, as nothing was learnt about the face.
      const status = answer?.data ? statusOf(answer.data.getLivenessResult?.approved) : 'CANCELLED';
      latestFinish.current(status);
    };
    const timer = setTimeout(ask, PATIENCE);
    // A result over the socket changes the view or removes the check, and either way the question
    // is dropped.
    return () => clearTimeout(timer);
  }, [view, sessionId, getLivenessResultAsync, latestFinish]);

  const acceptTerms = async () => {
    await sendConsent({ identifier: request.document });
    setView('tutorial');
  };

  const [start, isOpening] = useExclusive(async () => {
    setFailure(undefined);
    const { data, error } = await createLivenessAsync(request);
    const { id, livenessUrl } = data?.createLiveness ?? {};
    // The person may have cancelled while the session was being created, so this comes after the
    // await and before any state is set.
    if (isOver.current) return;
    // An answer lacking the id or the address can't be used and counts as a failure; the tutorial
    // stays and shows the text.
    if (!id || !livenessUrl) {
      return setFailure(failureText(error, INTERNAL_ERROR));
    }
    setSession({ id, livenessUrl });
    setView('page');
  });

  return {
    view,
    pageAddress: session?.livenessUrl ?? '',
    isSendingConsent,
    acceptTerms,
    isOpening,
    failure,
    start,
    // Only the page can turn into waiting. If a result has already brought the error view, closing
    // must not replace it.
    closePage: () => setView((last) => (last === 'page' ? 'waiting' : last)),
    cancel: () => finish('CANCELLED'),
    /** Starts again. The caller has been told about the failure already. */
    tryAgain: () => {
      // After a failure isOver is set and finish would return at once, so this hides and tells
      // directly.
      hide();
      tell('CANCELLED');
    },
    leave: () => {
      hide();
      if (navigation) void signOut('welcome', navigation);
    },
  };
}

/**
 * Only the exact word passes; null, undefined and any other text become FAILED.
 */
const statusOf = (approved: string | null | undefined): LivenessStatus =>
  approved === 'APPROVED' ? 'APPROVED' : 'FAILED';
