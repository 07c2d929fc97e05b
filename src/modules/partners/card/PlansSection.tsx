/*
 * Draws the price part of the card page: one card for each entry of plans, in the order of that
 * array, then two rows that lead to a WhatsApp chat and to the list of legal texts. The chat
 * address is the base setting with the number added directly after it, so the base has to end
 * exactly where the number starts.
 */
import FileText from 'lucide-react-native/icons/file-text';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SettingListItem } from '@/components/SettingListItem';
import { useNavigation } from '@/services/navigation';
import { settings } from '@/settings';
import { theme } from '@/theme';
import { openBrowser } from '../openBrowser';
import { PlanCard } from './PlanCard';
import { plans } from './plans';
import { Section } from './Section';

const { palette, space } = theme.v2;

export const PlansSection = memo(function PlansSection() {
  const { navigate } = useNavigation();
  const handleNavigateToTerms = () => navigate('partners', { screen: 'partners/ruvo-terms-list' });

  return (
    <Section title="Planos e valores:">
      {plans.map((plan) => (
        <PlanCard key={plan.id} plan={plan} />
      ))}
      <View style={styles.rows}>
        <SettingListItem
          leftContent={<MessageCircle size={24} color={palette.neutral[900]} />}
          label="Ainda tem dúvidas?"
          description="Tire suas dúvidas via WhatsApp"
          onPress={() => openBrowser(settings.URL_WHATSAPP_CHAT + settings.RUVO_WHATSAPP_NUMBER)}
        />
        <SettingListItem
          leftContent={<FileText size={24} color={palette.neutral[900]} />}
          label="Termos de uso"
          showBorderBottom={false}
          onPress={handleNavigateToTerms}
        />
      </View>
    </Section>
  );
});

/**
 * The negative margin cancels the horizontal padding of space.lg that Section puts around its
 * children, so the two values have to change together.
 */
const styles = StyleSheet.create({
  // Removes the page's margin, so that the rows reach both edges of the screen.
  rows: { marginHorizontal: -space.lg },
});
