/*
 * Decides which partner rows the person gets, logs that they were offered and opens the chosen
 * partner. The health card depends on the partner entry, the programs on a feature flag. Each row
 * uses one object for both its exposure and its select event, so the two can be matched.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { KellmarkIcon } from '@/components/icons';
import { SectionTitle } from '@/components/SectionTitle';
import { Surface } from '@/components/Surface';
import { logEvent } from '@/services/analytics';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useNavigation } from '@/services/navigation';
import { usePartnerEntry } from '../hooks/usePartnerEntry';
import { PartnerRow } from './PartnerRow';
import { RuvoLogo } from './partnerLogos';
import { sections } from './sections';

/** The offers of partners for people of this company. Not shown if there are none. */
export const Partners = () => {
  const { navigate } = useNavigation();
  // The company isn't drawn; it is read only so that a change of it runs the second effect again.
  const [{ company }, { getFeatureFlag }] = useBeneficiaryService();
  const hasHealthCard = Boolean(usePartnerEntry()?.show);
  const hasPrograms = Boolean(getFeatureFlag('HabilitaIntegraçãoPBMApp'));

  useEffect(() => {
    // Logged when the row becomes available, not on each render. A change of company alone doesn't
    // repeat this one, while the programs are logged again if their flag is still on.
    if (hasHealthCard) logEvent('partnership_list_exposure', healthCard);
  }, [hasHealthCard]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: logged again for another company
  useEffect(() => {
    if (hasPrograms) logEvent('partnership_list_exposure', programs);
  }, [hasPrograms, company]);

  // Has to stay below the hooks, since React needs the same hooks in the same order on each
  // render.
  if (!hasHealthCard && !hasPrograms) return null;
  // The first row has a divider only if the second one follows it.
  return (
    <View style={sections.section}>
      <SectionTitle>Parcerias</SectionTitle>
      <Surface outlined style={sections.rows}>
        {hasHealthCard && (
          <PartnerRow
            logo={<RuvoLogo />}
            title="Ruvo +Saúde"
            description="Descontos em exames, vacinas e cirurgias"
            hasDivider={hasPrograms}
            onPress={() => {
              navigate('partners', { screen: 'partners/ruvo' });
              logEvent('partnership_select', healthCard);
            }}
          />
        )}
        {hasPrograms && (
          <PartnerRow
            logo={<KellmarkIcon width={40} height={40} />}
            title="Kellmark"
            description="Descontos em medicações"
            hasDivider={false}
            onPress={() => {
              navigate('programs', { screen: 'programs/index' });
              logEvent('partnership_select', programs);
            }}
          />
        )}
      </Surface>
    </View>
  );
};

/**
 * Sent with both events of the Ruvo row. These values are apart from the visible title, so a new
 * title leaves the events unchanged.
 */
const healthCard = {
  promotion_id: 'home_parcerias_ruvo',
  promotion_name: 'Ruvo +Saude',
  section: 'parcerias',
};

const programs = {
  promotion_id: 'home_parcerias_programas_industria',
  promotion_name: 'Programas de Indústria',
  creative_name: 'home_parcerias_card',
  section: 'parcerias',
};
