/*
 * Lays out a benefit's page from top to bottom: title, switch, balance, shortcuts and statement,
 * with two sheets over it. The selection lives in `benefits`, while this component keeps only
 * which sheet is open. The switch and the shortcuts open the sheets, and each sheet's callbacks
 * act first and then close it. Refreshing and the first scroll are passed on to the caller's
 * handlers.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Page } from '@/components/Page';
import { VornaText } from '@/components/VornaText';
import { BottomSheetPasswordValidation } from '@/flows/password-check';
import { onShortcutPress } from '@/services/analytics';
import { useIncentiveTermsAccepted } from '@/services/benefits';
import { useNavigation, useRoute } from '@/services/navigation';
import { theme } from '@/theme';
import type { Benefits } from '../hooks/useBenefits';
import { screenStyleConfig } from '../screenStyleConfig';
import { QuickShortcutsExtract } from '../shortcuts/QuickShortcutsExtract';
import { BenefitSwitch } from './BenefitSwitch';
import { SelectBenefitModal } from './SelectBenefitModal';

const { space } = theme.v2;

type Props = {
  /**
   * One `useBenefits` result must serve both the page and the list, otherwise a choice in the list
   * would not change the page.
   */
  benefits: Benefits;
  onRefresh: () => void;
  /** The part with the balance. */
  children: ReactNode;
  /**
   * Without it, the "Extrato" heading is left out too.
   */
  statement?: ReactNode;
};

/** The common parts of every benefit's page, in the colours of the benefit. */
export const BenefitPage = ({ benefits, onRefresh, children, statement }: Props) => {
  // Undefined while a requested balance is awaited or when there are no balances. The page then
  // has no tint, switch or shortcuts, but the children are still drawn.
  const { selected } = benefits;
  const { navigate } = useNavigation();
  const areTermsAccepted = useAcceptance();
  // One value for both sheets means that they can't be open together. Undefined means that neither
  // is.
  const [sheet, setSheet] = useState<'benefits' | 'cards'>();
  // Also serves as `setIsVisible`, where it ignores its argument: whatever the sheet passes, it
  // closes.
  const close = () => setSheet(undefined);

  return (
    <Page
      contentStyle={styles.content}
      tint={selected && screenStyleConfig[selected.model].screenBgColor}
      onRefresh={onRefresh}
      onScrollBegin={benefits.logFirstScroll}
    >
      <View style={styles.top}>
        <VornaText
          kind="title"
          accessibilityLabel="Benefícios"
          accessibilityHint="Tela de benefícios para visualizar detalhes e extratos"
        >
          Benefícios
        </VornaText>
        {selected && <BenefitSwitch benefit={selected} onPress={() => setSheet('benefits')} />}
        {children}
      </View>
      {selected && (
        // Without this view the row would grow as much as the statement.
        <View>
          <QuickShortcutsExtract
            selectedBenefitModel={selected.model}
            isIncentiveTermsAccepted={areTermsAccepted}
            onOpenCards={() => setSheet('cards')}
          />
        </View>
      )}
      {statement && (
        <View style={styles.statement}>
          <VornaText
            kind="section"
            accessibilityLabel="Extrato"
            accessibilityHint="Visualize seu extrato abaixo"
          >
            Extrato
          </VornaText>
          {statement}
        </View>
      )}

      <SelectBenefitModal
        showModal={sheet === 'benefits'}
        benefits={benefits}
        onClose={close}
        handleSelectBenefit={(benefit) => {
          // Only the benefit's `balanceId` is stored as the choice. The selected item is then
          // looked up again in the current balances.
          benefits.select(benefit);
          close();
        }}
      />
      {sheet === 'cards' && (
        <BottomSheetPasswordValidation
          isVisible
          setIsVisible={close}
          title="Verificação de segurança"
          titleAccessibilityLabel="Verificação de segurança"
          handleOnPressCancel={close}
          handleOnPressConfirm={() => {
            // Runs only once the password check confirms. Cancelling just closes the sheet,
            // without the log entry or the navigation.
            onShortcutPress({ goTo: 'more' });
            navigate('more', { screen: 'more/my-cards' });
            close();
          }}
        />
      )}
    </Page>
  );
};

/**
 * Whether the incentive's terms are accepted, as the route's parameter or the phone's storage says. The
 * parameter may be older than an acceptance whose screen was left.
 */
export function useAcceptance(): boolean {
  // Either source is enough: a stored acceptance wins over a parameter that is still false, and a
  // true parameter counts before the storage says so.
  const isStored = useIncentiveTermsAccepted();
  // The route may have been opened without parameters, hence the empty object.
  const { isIncentiveTermsAccepted } = useRoute<'vorna-benefits-v2/main'>().params ?? {};
  return isStored || Boolean(isIncentiveTermsAccepted);
}

const styles = StyleSheet.create({
  content: { padding: 0, gap: space.lg },
  top: { padding: space.lg, paddingBottom: 0, gap: space.lg },
  statement: { padding: space.lg, paddingTop: 0, gap: space.md },
});
