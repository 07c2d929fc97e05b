/*
 * Gives the screens their shared state and feeds push messages into the stored notifications. Both
 * sources, messages for the running app and those queued in the background, end in
 * `saveNotification`. `AppContainer` mounts this only after loading has ended, so queued messages
 * wait until then. An inner provider can read the contexts around it, not the reverse.
 */
import { type PropsWithChildren, useEffect } from 'react';
import { LivenessProvider } from '@/flows/liveness';
import { pushMessaging } from '@/platform/push-messaging';
import { AppStateProvider } from '@/services/app-state';
import { BeneficiaryContextProvider } from '@/services/beneficiary';
import { NotificationsStateProvider, saveNotification } from '@/services/notifications';
import { ProfileContextProvider } from '@/services/profile';
import { AuthenticationContextProvider } from '@/services/session';
import { receiveBackgroundNotifications } from './backgroundQueue';

/** The providers of the state that the screens share, the outermost first. */
export const SharedContexts = ({ children }: PropsWithChildren) => {
  useEffect(() => pushMessaging.onMessage(saveNotification), []);
  // Delivers the stored messages first, then new ones. The returned function stops this at
  // unmount, and later messages stay in the queue.
  useEffect(() => receiveBackgroundNotifications(saveNotification), []);
  return (
    <NotificationsStateProvider>
      <AuthenticationContextProvider>
        <AppStateProvider>
          <BeneficiaryContextProvider>
            <ProfileContextProvider>
              <LivenessProvider>{children}</LivenessProvider>
            </ProfileContextProvider>
          </BeneficiaryContextProvider>
        </AppStateProvider>
      </AuthenticationContextProvider>
    </NotificationsStateProvider>
  );
};
