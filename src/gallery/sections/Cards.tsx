/*
 * Shows the card components, their loading placeholders and the helpers for a password's rules,
 * all with fixed sample data. The component keeps no state of its own, so the cards look the same
 * at each opening. The two input fields stand inside a `Form` from React Final Form, which holds
 * what is typed, and its submit handler does nothing.
 */
import { Form } from 'react-final-form';
import { StyleSheet, View } from 'react-native';
import { FieldPassword, FieldText } from '@/components/FieldText';
import {
  CardHorizontalSkeleton,
  CardMinimalSkeleton,
  CardVerticalSkeleton,
  MemoizedCard,
  TipRulesHelper,
  tavelmiraPharmacyCard,
  tavelmiraVornaVerticalBackCard,
  tavelmiraVornaVerticalBlockedCard,
  tavelmiraVornaVerticalCard,
} from '@/flows/cards';
import { VirtualCard } from '@/flows/family-cards';
import { Specimen } from '../Specimen';

/**
 * The samples include unusual values: `cardLastNumbers` gets 16 digits in one card and 17 in
 * another, and is left out while loading and in the error state. `lastNumbers` gets a name instead
 * of digits once, together with `showDots={false}`. The rule helper appears without an indicator,
 * with one for a rule that is met, and with one for a rule that isn't.
 */
export const Cards = () => (
  <>
    <Specimen name="VirtualCard">
      <VirtualCard useSkeleton cardLastNumbers="0000000000004321" />
      <VirtualCard useSkeleton secondaryScreen cardLastNumbers="63710000020101001" />
      <VirtualCard useSkeleton isLoading />
      <VirtualCard error />
    </Specimen>
    <Specimen name="MemoizedCard">
      <View style={styles.column}>
        <MemoizedCard type="pharmacy" label="Ana Moreira" subLabel="Titular" isAdmin />
        <MemoizedCard label="Cartão Físico" lastNumbers="4001" />
        <MemoizedCard variant="bold" label="Cartão Virtual" lastNumbers="7001" disabled />
        <MemoizedCard label="Sofia Prado" lastNumbers="Sofia" showDots={false} />
        <CardMinimalSkeleton />
      </View>
    </Specimen>
    <Specimen name="MemoizedCard · image">
      <View style={styles.column}>
        <MemoizedCard variant="image" imageProps={{ source: tavelmiraVornaVerticalCard }} />
        <MemoizedCard variant="image" imageProps={{ source: tavelmiraVornaVerticalBlockedCard }} />
        <MemoizedCard variant="image" imageProps={{ source: tavelmiraVornaVerticalBackCard }} />
        <MemoizedCard
          type="pharmacy"
          variant="image"
          imageProps={{ source: tavelmiraPharmacyCard }}
        />
        <CardVerticalSkeleton />
        <CardHorizontalSkeleton />
      </View>
    </Specimen>
    <Specimen name="FieldText · FieldPassword · TipRulesHelper">
      <Form
        onSubmit={nothing}
        render={() => (
          <View style={styles.form}>
            <FieldText name="number" customLabel="Número do cartão" />
            <FieldPassword name="pin" customLabel="Nova senha" displayError />
            <TipRulesHelper label="Sua data de nascimento" />
            <TipRulesHelper label="Números sequenciais, como: 1234" showRuleIndicator ruleSuccess />
            <TipRulesHelper label="O mesmo número sequencialmente, como: 1101" showRuleIndicator />
          </View>
        )}
      />
    </Specimen>
  </>
);

/**
 * `Form` requires a submit handler. `Cards` stands above this line but reads it only when it
 * renders, when it has its value.
 */
const nothing = () => undefined;

/**
 * Views stack their children downwards by default, so both gaps are vertical: 32 between cards and
 * 16 between fields.
 */
const styles = StyleSheet.create({ column: { gap: 32 }, form: { gap: 16 } });
