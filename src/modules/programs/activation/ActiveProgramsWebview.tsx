import { Page } from '@/components/Page';
import { PageView } from '@/components/PageView';
import { settings } from '@/settings';
import { useReturnDecision } from './useReturnDecision';

/** Shows the programme's own site, where people register. */
export const ActiveProgramsWebview = () => (
  <Page scrolls={false} header={{ onPressBack: useReturnDecision() }}>
    <PageView source={{ uri: settings.URL_PROGRAM_REGISTRATION }} isPersonal userAgent="agent" />
  </Page>
);
