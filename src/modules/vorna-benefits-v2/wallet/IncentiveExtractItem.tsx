import ArrowLeftRight from 'lucide-react-native/icons/arrow-left-right';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import { IconTile } from '@/components/icons';
import { ListRow } from '@/components/ListRow';
import { Money } from '@/components/Money';
import { StatusPill, type StatusPillProps } from '@/components/StatusPill';
import { VornaText } from '@/components/VornaText';
import type { AccountStatement } from '@/records/wallet';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { entryTexts } from './entryTexts';

type Props = { item: AccountStatement; isLast: boolean };

/** A movement of the incentive's balance, or a request for one with its state, which opens. */
export const IncentiveExtractItem = ({ item, isLast }: Props) => {
  const { navigate } = useNavigation();
  const { incentiveStatus: status, incentiveDate, transactionDate } = item;
  const value = (status ? item.incentiveValue : item.transactionValue) ?? 0;
  const state = status ? states[status] : undefined;
  const name = item.merchantName || item.description || '';
  const { Icon, ground, color } = pictureOf(item);

  return (
    <ListRow
      {...entryTexts(name, incentiveDate || transactionDate, value)}
      icon={
        <IconTile size={40} radius={12} color={ground}>
          <Icon size={24} color={color} />
        </IconTile>
      }
      end={
        state?.isOpen ? <VornaText kind="strong">Em análise</VornaText> : <Money amount={value} />
      }
      below={state && <StatusPill state={state.look}>{state.text}</StatusPill>}
      hasDivider={!isLast}
      onPress={
        status
          ? () =>
              navigate('incentive', {
                screen: 'incentive/HealthTransactionDetail',
                params: { item },
              })
          : undefined
      }
    />
  );
};

type State = { text: string; look: StatusPillProps['state']; isOpen?: true };

const states: { readonly [status: string]: State | undefined } = {
  approved: { text: 'Incentivo aprovado', look: 'success' },
  partially_approved: { text: 'Incentivo parcialmente aprovado', look: 'success' },
  requested: { text: 'Incentivo solicitado', look: 'warning' },
  in_analysis: { text: 'Incentivo em análise', look: 'warning', isOpen: true },
  in_manual_analysis: { text: 'Incentivo em análise', look: 'warning', isOpen: true },
  rejected: { text: 'Incentivo reprovado', look: 'danger' },
  error: { text: 'Incentivo reprovado', look: 'danger' },
  expired: { text: 'Incentivo expirado', look: 'neutral' },
};

const { neutral, secondaryGreen } = theme.v2.palette;

function pictureOf({ description, incentiveStatus }: AccountStatement) {
  const isCredit =
    description === 'Recarga de Saldo' ||
    (description === 'Credito de incentivo' && !incentiveStatus);
  if (isCredit) return { Icon: CirclePlus, ground: neutral[100], color: neutral[800] };
  const Icon = incentiveStatus ? HeartPulse : ArrowLeftRight;
  return { Icon, ground: secondaryGreen[100], color: secondaryGreen[900] };
}
