/*
 * Serves two kinds of address change with one form, told apart by the `oldEmail` route parameter.
 * The shape of the submission picks the handler: one with `values` goes to the change of an
 * unconfirmed address, any other to the change in the profile. The loading and password error
 * flags of both hooks are joined, so the form need not know which one is at work.
 */
import { useEffect } from 'react';
import { useAccessibilityFocus } from '@/components/Header';
import { Page } from '@/components/Page';
import { VornaText } from '@/components/VornaText';
import { useProfileEffects } from '@/flows/account-edits';
import { useNavigation, useRoute } from '@/services/navigation';
import { theme } from '@/theme';
import { EditEmail } from '../components/EditEmail';
import { useLoginEffects } from '../hooks/useLoginEffects';

/** Replaces an address that was never confirmed, or else the signed-in user's address. */
export const ChangeEmail = () => {
  const { oldEmail = '' } = useRoute<'onboarding/change-email'>().params ?? {};
  const { goBack } = useNavigation();
  // Both hooks run on every render, as React demands a fixed order of hooks. Which of them acts is
  // decided only at submission.
  const profile = useProfileEffects();
  const login = useLoginEffects();
  const [title, focusTitle] = useAccessibilityFocus();

  // Moves the accessibility focus to the title once the page is mounted, and again only if
  // `focusTitle` becomes a new function.
  useEffect(focusTitle, [focusTitle]);

  return (
    <Page
      // The stack of a signed-in person has a header of its own.
      header={
        oldEmail
          ? {
              onPressBack: goBack,
              showBorderBottom: false,
              backButtonAccessibilityLabel: 'voltar',
            }
          : undefined
      }
      contentStyle={{ gap: theme.v2.space.lg }}
    >
      <VornaText ref={title} kind="title" tone="link">
        Trocar e-mail
      </VornaText>
      <EditEmail
        oldEmail={oldEmail}
        loading={profile.loading || login.loading}
        isCurrentPasswordError={
          profile.isCurrentPasswordError || login.isErrorInChangeUnconfirmedEmail
        }
        onSubmit={(submission) =>
          'values' in submission
            ? login.changeUnconfirmedEmail(submission)
            : profile.changeEmail(submission)
        }
      />
    </Page>
  );
};
