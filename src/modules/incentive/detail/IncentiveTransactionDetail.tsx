/*
 * Shows one incentive request, which arrives as the route parameter `item`. The same record is
 * spread into two parts: the summary with the value, badges and dates, and the timeline with the
 * history. Both take their titles and colours from the request's status through the helpers in
 * statuses.tsx, so a status looks the same in both. When the screen is opened without an item, it
 * shows a hint and a button that goes back. Nothing is loaded here, so the screen shows the record
 * as it was when the caller passed it on.
 */
import Dumbbell from 'lucide-react-native/icons/dumbbell';
import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';
import { EmptyBlock } from '@/components/Notice';
import { Page } from '@/components/Page';
import { VornaText } from '@/components/VornaText';
import type { AccountStatement } from '@/records/wallet';
import { incentiveStatus } from '@/services/benefits';
import { formatCurrency } from '@/services/brazil';
import { formatDate } from '@/services/dates';
import { useNavigation, useRoute } from '@/services/navigation';
import { theme } from '@/theme';
import { historicTitle, isApproved, returnBadgeColor, returnBadgeTexColor } from './statuses';
import { Timeline } from './Timeline';

/** A request for the health incentive: its value, its status and the history of its statuses. */
export const IncentiveTransactionDetail = () => {
  const { goBack } = useNavigation();
  // A route that was opened without parameters has `params` undefined, and destructuring that
  // would throw. The empty object leaves `item` undefined instead, which leads to the empty block
  // below.
  const { item } = useRoute<'incentive/HealthTransactionDetail'>().params ?? {};
  return (
    <Page
      header={{
        titleAccessibilityLabel: 'Detalhes da transação',
        titleAccessibilityHint: 'Tela de detalhes de uma transação',
      }}
      background="grey"
      contentStyle={styles.page}
    >
      {item ? (
        <>
          <Summary {...item} />
          <Timeline {...item} />
        </>
      ) : (
        <EmptyBlock action={{ label: 'Voltar', onPress: goBack }}>
          Para ver um incentivo, toque nele no extrato do Vorna Tivaro.
        </EmptyBlock>
      )}
    </Page>
  );
};

/**
 * The property is renamed to `status` because its own name would hide the imported function
 * `incentiveStatus`, which the body calls.
 */
const Summary = ({
  merchantName,
  incentiveValue,
  incentiveFriendlyId,
  incentiveStatus: status,
  incentiveExpirationDate,
}: AccountStatement) => {
  // During an analysis the words take the place of the amount, even if the record already has one.
  // Otherwise the check is against null and not for truthiness, so an amount of 0 is still
  // formatted. Without an amount the result is `false` and the line is left out. For example, 86.4
  // gives "R$ 86,40" once the request is approved, but "Em análise" while it is in analysis.
  const value = incentiveStatus(status)?.isInAnalysis
    ? 'Em análise'
    : incentiveValue != null && formatCurrency(incentiveValue);
  // Only full and partial approvals show a date, so an incentive that has already expired doesn't
  // announce when it expires. For an approved request, '2027-03-05' becomes "05/03/2027".
  const expiry = isApproved(status) && formatDate(incentiveExpirationDate);
  // This is the request's own status, which names a partial approval correctly, so the second
  // argument that the history needs is left out. A status without a known title gives undefined,
  // and the badge disappears.
  const title = historicTitle(status);
  // The note about the waiting time belongs to 'in_analysis' alone. A request in
  // 'in_manual_analysis' also reads "Em análise" but gets no such promise. The amount of a lost
  // incentive stays visible and is struck through.
  return (
    <View style={styles.summary}>
      <View style={[styles.badge, styles.programme]}>
        <Dumbbell size={16} color={palette.secondaryGreen[900]} />
        <VornaText kind="label" style={{ color: palette.secondaryGreen[900] }}>
          Vorna Tivaro
        </VornaText>
      </View>
      <VornaText centred>{merchantName}</VornaText>
      {value && (
        <VornaText kind="balance" centred style={incentiveStatus(status)?.isLost && styles.lost}>
          {value}
        </VornaText>
      )}
      {incentiveFriendlyId ? (
        <VornaText kind="secondary" tone="quiet">
          Pedido {incentiveFriendlyId}
        </VornaText>
      ) : null}
      {title && (
        <View style={[styles.badge, { backgroundColor: returnBadgeColor(status) }]}>
          <VornaText kind="label" style={{ color: returnBadgeTexColor(status) }}>
            {title}
          </VornaText>
        </View>
      )}
      {status === 'in_analysis' && (
        <View style={styles.note}>
          <Info size={16} color={palette.neutral[700]} />
          <VornaText kind="secondary" tone="quiet" style={styles.noteText}>
            {'O tempo médio para a confirmação do\nincentivo é de até 5 dias úteis'}
          </VornaText>
        </View>
      )}
      {expiry && (
        <View style={styles.expiry}>
          <VornaText kind="secondary" tone="quiet">
            Este incentivo expira em
          </VornaText>
          <VornaText kind="strong">{expiry}</VornaText>
        </View>
      )}
    </View>
  );
};

/**
 * The components above read these constants although they are declared below. That works because
 * the components run only when they are rendered, after the whole module has been evaluated.
 */
const { palette, space, border } = theme.v2;

/**
 * The page gives up its padding, and the summary and the timeline each bring their own, so the
 * timeline's white ground isn't inset. `badge` is shared by the programme's tag and the status
 * badge: the first gets its ground from `programme`, the second from the status when it is
 * rendered.
 */
const styles = StyleSheet.create({
  page: { padding: 0 },
  summary: { alignItems: 'center', gap: space.xs, padding: space.lg, paddingBottom: space.xl },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xxs,
    paddingVertical: space.xxs,
    paddingHorizontal: space.sm,
    borderRadius: border.radius.md,
  },
  programme: { marginBottom: space.xs, backgroundColor: palette.secondaryGreen[100] },
  lost: { textDecorationLine: 'line-through' },
  note: { flexDirection: 'row', gap: space.xs, marginTop: space.xs },
  noteText: { flexShrink: 1 },
  expiry: { alignItems: 'center', marginTop: space.xs },
});
