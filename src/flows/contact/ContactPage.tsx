/*
 * Puts together the customer service page from two sources. People of the client company get fixed
 * channels and hours from the app's settings, and everybody else gets those in the remote `sac`
 * settings. The company decides first, so the remote settings have no effect on the fixed variant.
 * The title and the connection row are shown in both cases.
 */
import { StyleSheet, View } from 'react-native';
import { PageTitle } from '@/components/PageTitle';
import { ScreenScroll } from '@/components/Screen';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useJsonRC } from '@/services/firebase';
import { theme } from '@/theme';
import { OpeningHours, OpeningQuelbaHours } from './attendance';
import { beneficiaryIsQuelba, type Sac } from './channels';
import {
  CommunicationChannels,
  CommunicationHelp,
  CommunicationQuelbaChannels,
} from './communication';
import { ServerStatusHelp, type ServerStatusHelpProps } from './ServerStatusHelp';

interface ContactPageProps {
  /** Whether the page also offers the form for a message. */
  hasMessages: boolean;
  backHint: string;
  onPressBack: () => void;
  /**
   * Spread onto the row unchanged, so its `fromLogin` decides which navigator the connection test
   * opens in.
   */
  status: ServerStatusHelpProps;
}

/** The old interface's page that shows how to reach customer service. */
export const ContactPage = ({ hasMessages, backHint, onPressBack, status }: ContactPageProps) => {
  const [{ company }] = useBeneficiaryService();
  // While this is null, the general page leaves out channels and hours but keeps both bands. An
  // empty object does count as settings and gives empty lists.
  const sac = useJsonRC<Sac | null>('sac', null);
  const isQuelba = beneficiaryIsQuelba(company);
  // The capital letter matters: JSX would take a lower-case name for a built-in element.
  const General = hasMessages ? CommunicationChannels : CommunicationHelp;

  return (
    <ScreenScroll style={styles.page} contentContainerStyle={styles.content}>
      <View style={styles.title}>
        <PageTitle
          label={
            isQuelba
              ? 'Caso tenha outras dúvidas, acesse nossos canais de atendimento'
              : 'Fale conosco'
          }
          back
          safeArea
          customizedBack={onPressBack}
          accessibilityLabel="Voltar"
          accessibilityHint={backHint}
        />
      </View>
      {isQuelba ? <CommunicationQuelbaChannels /> : sac && <General sac={sac} />}
      <View style={styles.band} />
      {isQuelba ? <OpeningQuelbaHours /> : sac && <OpeningHours sac={sac} />}
      <View style={styles.band} />
      <ServerStatusHelp {...status} />
    </ScreenScroll>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.palette.background.paper },
  content: { paddingBottom: 32 },
  title: { paddingHorizontal: 24 },
  band: { height: 8, backgroundColor: theme.palette.background.greyLight },
});
