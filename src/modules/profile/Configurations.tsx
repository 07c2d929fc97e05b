/*
 * A page that shows only its title, with no settings.
 */
import { PageTitle } from '@/components/EditForm';
import { Screen } from '@/components/Screen';

export const Configurations = () => (
  <Screen>
    <PageTitle label="Configurations" />
  </Screen>
);
