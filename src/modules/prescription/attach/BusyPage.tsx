import type { ReactNode } from 'react';
import { Page } from '@/components/Page';
import { MessageAboutPrescription } from '../MessageAboutPrescription';

type BusyPageProps = { icon: ReactNode; title: string; subTitle?: string };

/** Shown while a prescription is checked or sent. This goes on even if the user leaves the page. */
export function BusyPage(message: BusyPageProps) {
  return (
    <Page header={{ showBorderBottom: false }}>
      <MessageAboutPrescription {...message} mt={12} isBusy />
    </Page>
  );
}
