/*
 * Collects the small building blocks of the interface, such as surfaces, rows, pills, progress
 * bars, empty states and skeletons, each with the variations worth comparing. Most samples are
 * fixed markup. Those that must react to a touch are small components further down, each with its
 * own state, so that choosing a chip or flipping a switch redraws just that sample. Colours and
 * gaps come from the v2 theme, apart from one colour taken from the older palette.
 */
import Bell from 'lucide-react-native/icons/bell';
import CalendarCheck from 'lucide-react-native/icons/calendar-check';
import Receipt from 'lucide-react-native/icons/receipt';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BenefitIcon } from '@/components/BenefitIcon';
import { Chip } from '@/components/Chip';
import { IconTile } from '@/components/icons';
import { ListRow } from '@/components/ListRow';
import { Money } from '@/components/Money';
import { EmptyBlock, FailedBlock, NotUpdated } from '@/components/Notice';
import { PageDots } from '@/components/PageDots';
import { Dots, ProgressBar } from '@/components/Progress';
import { CardSkeleton, RowSkeleton } from '@/components/Skeleton';
import { StatusPill } from '@/components/StatusPill';
import { Surface } from '@/components/Surface';
import { Tabs } from '@/components/Tabs';
import { Toggle } from '@/components/Toggle';
import { TransactionEmpty } from '@/components/TransactionEmpty';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import { Specimen } from '../Specimen';

/**
 * Has to stand above the StyleSheet further down, which reads space as soon as the module is
 * evaluated.
 */
const { palette, space } = theme.v2;
/**
 * Shared by the samples that need a handler to look pressable or to show a retry button, but have
 * nothing to do.
 */
const nothing = () => undefined;

/**
 * Several samples are edge cases on purpose. ListRow appears with a long title, without onPress,
 * and without icon or divider. ProgressBar gets both ends, 0 and 1, and also 0.02, where a filled
 * part is barely wide enough to draw. Chips and TabsSample stand outside a Specimen here because
 * they bring their own.
 */
export const Parts = () => (
  <>
    <Specimen name="Surface" background={palette.neutral[50]}>
      <Surface>
        <VornaText kind="secondary" tone="quiet">
          Saldo disponível
        </VornaText>
        <Money kind="balance" amount={1234.56} spokenAs="Saldo disponível" />
      </Surface>
      <Surface onPress={nothing}>
        <VornaText kind="section">Um cartão que se abre</VornaText>
        <VornaText tone="quiet">Toque em qualquer lugar dele.</VornaText>
      </Surface>
    </Specimen>
    <Specimen name="Surface · com contorno, no branco">
      <Surface outlined>
        <VornaText>Contorno no lugar do fundo</VornaText>
      </Surface>
    </Specimen>
    <Specimen name="ListRow">
      <View>
        <ListRow icon={<Bell size={24} />} title="Notificações" onPress={nothing} />
        <ListRow
          icon={<Receipt size={24} />}
          title="Solicitações de reembolso em análise"
          description="Acompanhe o que já foi enviado e o que ainda falta"
          onPress={nothing}
        />
        <ListRow
          icon={<BenefitIcon size="small" />}
          title="Restaurante Sabor da Terra"
          description="05/03 às 12:41"
        />
        <ListRow title="Sem ícone, a última" hasDivider={false} />
      </View>
    </Specimen>
    <Specimen name="Toggle">
      <Switches />
    </Specimen>
    <Specimen name="StatusPill">
      <View style={styles.wrap}>
        <StatusPill>Rascunho</StatusPill>
        <StatusPill state="success">Aprovado</StatusPill>
        <StatusPill state="warning">Em análise</StatusPill>
        <StatusPill state="danger">Recusado</StatusPill>
        <StatusPill state="info">Novo</StatusPill>
        <StatusPill state="success" icon={<CalendarCheck size={16} />}>
          Com ícone
        </StatusPill>
      </View>
    </Specimen>
    <Chips />
    <TabsSample />
    <Specimen name="ProgressBar · Dots · PageDots">
      <ProgressBar value={0} accessibilityLabel="Nada" />
      <ProgressBar value={0.02} accessibilityLabel="Pouco" />
      <ProgressBar value={0.6} accessibilityLabel="Bastante" />
      <ProgressBar value={1} accessibilityLabel="Tudo" />
      <Dots count={4} selected={1} />
      <PageDots count={4} selected={1} color={theme.palette.primary.main} />
    </Specimen>
    <Specimen name="EmptyBlock">
      <EmptyBlock
        picture={
          <IconTile size={64} color={palette.primaryVorna[50]}>
            <Receipt size={32} color={palette.primaryVorna.key} />
          </IconTile>
        }
        action={{ label: 'Pedir reembolso', onPress: nothing }}
      >
        Você ainda não pediu nenhum reembolso.
      </EmptyBlock>
    </Specimen>
    <Specimen name="EmptyBlock · só o texto">
      <EmptyBlock>Nenhuma movimentação neste período.</EmptyBlock>
    </Specimen>
    <Specimen name="TransactionEmpty">
      <TransactionEmpty />
    </Specimen>
    <Specimen name="NotUpdated">
      <NotUpdated onRetry={nothing} />
    </Specimen>
    <Specimen name="FailedBlock">
      <FailedBlock onRetry={nothing}>Não foi possível carregar suas movimentações.</FailedBlock>
    </Specimen>
    <Specimen name="RowSkeleton · CardSkeleton">
      <RowSkeleton />
      <CardSkeleton />
    </Specimen>
  </>
);

/**
 * The strings serve as label, React key and selection value at once, so two equal entries would
 * both look selected.
 */
const periods = ['7 dias', '15 dias', '30 dias', 'Escolher período'];

/**
 * Lets one period be chosen at a time. The chips sit in a horizontal ScrollView, since together
 * they can be wider than the screen, and the specimen is flush so that the row can scroll from
 * edge to edge.
 */
const Chips = () => {
  // Holds the chosen label itself and not an index: after a press on "30 dias" the comparison
  // period === selected is true for that chip and false for the other three. The disabled chip
  // stands outside the list and has no handler, so it cannot become the selection.
  const [selected, select] = useState(periods[0]);
  return (
    <Specimen name="Chip" flush>
      <ScrollView horizontal contentContainerStyle={styles.chips}>
        {periods.map((period) => (
          <Chip
            key={period}
            label={period}
            isSelected={period === selected}
            onPress={() => select(period)}
          />
        ))}
        <Chip label="Indisponível" disabled />
      </ScrollView>
    </Specimen>
  );
};

/**
 * Without as const each name would widen to string, and the state type derived from this list
 * below would accept any text.
 */
const tabs = [
  { name: 'open', label: 'Em andamento' },
  { name: 'done', label: 'Concluídas' },
] as const;

/**
 * Keeps the selected tab outside Tabs, which is told the current name and reports a new one
 * through onSelect.
 */
const TabsSample = () => {
  // The type is read from the list and comes out as 'open' | 'done'. A tab added there joins the
  // union by itself, while renaming 'open' makes this initial value a type error.
  const [selected, select] = useState<(typeof tabs)[number]['name']>('open');
  return (
    <Specimen name="Tabs" flush>
      <Tabs tabs={tabs} selected={selected} onSelect={select} />
    </Specimen>
  );
};

/**
 * The chips' padding goes on the content container and not on the ScrollView, so it scrolls along
 * with the chips instead of cutting them off at a fixed margin.
 */
const styles = StyleSheet.create({
  wrap: { flexDirection: 'row', flexWrap: 'wrap', gap: space.xs },
  chips: { gap: space.xs, padding: space.md },
});

/**
 * Shows a switch that can be flipped beside one that is fixed.
 */
const Switches = () => {
  // Starts on, so both switches look alike at first and the difference between a live and a
  // disabled one is easy to see.
  const [isOn, setIsOn] = useState(true);
  // A column stretches its children by default; flex-start leaves each switch at its own width.
  // The second switch has a constant value and no onValueChange, so it stays on.
  return (
    <View style={{ alignItems: 'flex-start', gap: space.md }}>
      <Toggle accessibilityLabel="Biometria" value={isOn} onValueChange={setIsOn} />
      <Toggle accessibilityLabel="Admin" value isFixed disabled />
    </View>
  );
};
