/*
 * Decides when the invitation is on the screen, and turns its answers into stored values or a
 * navigation. The effect reads the stored count and permission together, builds the texts, and
 * then opens the page. Closing changes only `isOpen`: `content` stays, so the page still has its
 * texts while it moves out.
 */
import { useEffect, useState } from 'react';
import { ScreenModal, useFreeFront } from '@/components/LayerHost';
import { useReducedMotion } from '@/components/motion';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useIsFocused, useNavigation } from '@/services/navigation';
import { useLatest } from '@/services/timing';
import { InvitationPage } from './InvitationPage';
import type { NudgeMessages } from './messages';
import { useLoginModal } from './useLoginModal';

export interface InvitationProps {
  profile: string | null;
}

/** After this many times "Talvez mais tarde", the user can also refuse the invitation for good. */
const MANY = 3;

/** Invites the person to the programme, only on the home, unless it was refused for good on this phone. */
export const Invitation = ({ profile }: InvitationProps) => {
  const { navigate } = useNavigation();
  const [{ beneficiary }] = useBeneficiaryService();
  // Read through `.current` in the effect. If the effect depended on the person itself, a new
  // person object would run it again, which would log the events again and could reopen an
  // invitation that was just closed.
  const person = useLatest(beneficiary.person);
  const isReduced = useReducedMotion();
  const { getCount, getShowModalOption, getModalMessages, ...answers } = useLoginModal();
  const [isOpen, setIsOpen] = useState(false);
  const [content, setContent] = useState<{ messages: NudgeMessages; count: number }>();
  const isFocused = useIsFocused();
  // `isOpen` survives the loss of focus, so an unanswered invitation can come back when the home
  // has the focus again.
  const isVisible = useFreeFront(isOpen && isFocused);

  useEffect(() => {
    let isGone = false;
    Promise.all([getCount(), getShowModalOption()]).then(([count, mayShow]) => {
      // The answers may arrive after the component is gone or the profile has changed. The
      // cleanup's flag drops such late results.
      if (isGone || !profile) return;
      const { name, identity } = person.current ?? {};
      // 'Ana Souza' is greeted as 'Ana'. A missing name or identity becomes an empty string.
      const messages = getModalMessages(profile, name?.split(' ')[0] ?? '', identity ?? '');
      // The count is the one from before this showing. After three times "Talvez mais tarde" it is
      // 3, so the fourth invitation has the checkbox.
      setContent({ messages, count });
      setIsOpen(mayShow);
    });
    return () => {
      isGone = true;
    };
  }, [profile, person, getCount, getShowModalOption, getModalMessages]);

  const close = () => setIsOpen(false);
  // `mayShow` is false if the refusal was ticked. The page closes without waiting for the storage,
  // and both calls handle storage failures themselves. A refusal is counted too.
  const putOff = (mayShow: boolean) => {
    answers.showModalNeverAgain(mayShow);
    close();
    answers.incrementCount();
  };
  // Leaves the stored answers as they are, so the invitation can come again. Without a route, the
  // button only closes the page.
  const accept = () => {
    close();
    const route = content?.messages.route;
    if (!route) return;
    const { screenName, screenPatch, initialTab } = route;
    navigate(screenName, { screen: screenPatch, params: { initialTab } });
  };

  return (
    <ScreenModal
      visible={isVisible}
      animationType={isReduced ? 'fade' : 'slide'}
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={close}
    >
      {content && (
        <InvitationPage
          messages={content.messages}
          isLeaving={!isVisible}
          canRefuse={content.count >= MANY}
          onPutOff={putOff}
          onAccept={accept}
          onClose={close}
        />
      )}
    </ScreenModal>
  );
};
