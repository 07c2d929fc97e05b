import type { ReactNode } from 'react';
import { Page } from '@/components/Page';
import { MessageAboutPrescription } from '../MessageAboutPrescription';

type BusyPageProps = { icon: ReactNode; title: string; subTitle?: string };

/** Stands in the place of a screen while a prescription is worked on; whoever leaves stops nothing. */
export function BusyPage(message: BusyPageProps) {
  return (
    <Page header={{ showBorderBottom: false }}>
      <MessageAboutPrescription {...message} mt={12} isBusy />
    </Page>
  );
}
