/*
 * Shows one or two ways to request the incentive, and each leads to the form of its own route.
 * Both are drawn by `Way`, which gets its texts and its navigation as props. Nothing is sent or
 * remembered here: the only condition is the pharmacy flag of the beneficiary.
 */
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { IconTile } from '@/components/icons';
import { Page } from '@/components/Page';
import { Surface } from '@/components/Surface';
import { VornaText } from '@/components/VornaText';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { requestHeader } from './header';

/** Lets the user choose how to request an incentive. The second way needs the pharmacy benefit. */
export const IncentiveRequest = () => {
  const { navigate } = useNavigation();
  // Read on each render, so the second way appears as soon as the beneficiary's data allow it.
  const [{ isPharmacyAuthorized }] = useBeneficiaryService();
  return (
    <Page header={requestHeader} contentStyle={styles.page}>
      <IconTile size={64} color={palette.secondaryGreen[100]}>
        <HeartPulse size={32} color={palette.secondaryGreen[900]} />
      </IconTile>
      <VornaText kind="title">Incentivo saúde</VornaText>
      <VornaText tone="quiet">Escolha a forma que deseja solicitar seu incentivo:</VornaText>
      <Way
        title="Compra avulsa"
        text="Solicite a partir das suas compras realizadas diretamente na farmácia."
        label="Solicitar via compra avulsa"
        onPress={() => navigate('incentive/purchaseData')}
      />
      {isPharmacyAuthorized && (
        <Way
          title="Vezizuder avovarav"
          text="Compras realizadas com o vezizuder avovarav também podem ser solicitado o incentivo."
          label="Solicitar com vezizuder avovarav"
          onPress={() => navigate('incentive/purchasePharmacyData')}
        />
      )}
    </Page>
  );
};

/**
 * `label` names the way as well, so the two buttons differ when they are read out without their
 * titles.
 */
type WayProps = { title: string; text: string; label: string; onPress: () => void };

/**
 * Declared outside the screen so that it stays the same component between renders. Inside, React
 * would take it for a new type each time and mount it again.
 */
const Way = ({ title, text, label, onPress }: WayProps) => (
  <Surface outlined style={styles.way}>
    <VornaText kind="section">{title}</VornaText>
    <VornaText kind="secondary" tone="quiet">
      {text}
    </VornaText>
    <Button variant="secondary" label={label} fullWidth onPress={onPress} style={styles.button} />
  </Surface>
);

const { palette, space } = theme.v2;

/**
 * The button's top margin adds to the gap of its surface, so it stands two `xs` below the text.
 */
const styles = StyleSheet.create({
  page: { gap: space.md },
  way: { gap: space.xs },
  button: { marginTop: space.xs },
});
