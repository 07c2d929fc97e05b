import ArrowLeftRight from 'lucide-react-native/icons/arrow-left-right';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import { IconTile } from '@/components/icons';
import { Money } from '@/components/Money';
import { StatusPill } from '@/components/StatusPill';
import { VornaText } from '@/components/VornaText';
import type { AccountStatement } from '@/records/wallet';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { EntryRow } from '../components/EntryRow';
import { entryTexts } from './entryTexts';
import type { ExtractItemProps } from './VornaExtractItem';

const { neutral, secondaryGreen, supportDanger, supportSucess, supportWarning } = theme.v2.palette;

/** A movement of the incentive's balance, or a request for one with its state, which opens. */
export const IncentiveExtractItem = ({ item, ...row }: ExtractItemProps) => {
  const { navigate } = useNavigation();
  const { incentiveStatus: status, incentiveDate, transactionDate } = item;
  const value = (status ? item.incentiveValue : item.transactionValue) ?? 0;
  const state = status ? states[status] : undefined;
  const name = item.merchantName || item.description || '';
  const { Icon, ground, text } = pictureOf(item);

  return (
    <EntryRow
      {...row}
      {...entryTexts(name, incentiveDate || transactionDate, value)}
      picture={
        <IconTile size={40} radius={12} color={ground}>
          <Icon size={24} color={text} />
        </IconTile>
      }
      badge={
        state && <StatusPill state={{ ground, text: state.look.text }}>{state.text}</StatusPill>
      }
      arrow={<ChevronRight size={16} color={status ? neutral[700] : neutral.white} />}
      onPress={
        status
          ? () =>
              navigate('incentive', {
                screen: 'incentive/HealthTransactionDetail',
                params: { item },
              })
          : undefined
      }
    >
      {state?.isOpen ? <VornaText kind="strong">Em análise</VornaText> : <Money amount={value} />}
    </EntryRow>
  );
};

type Look = { ground: string; text: string };

const approved: Look = { ground: supportSucess[0], text: supportSucess[600] };
const open: Look = { ground: supportWarning[0], text: supportWarning[600] };
const refused: Look = { ground: supportDanger[0], text: supportDanger[600] };
const expired: Look = { ground: neutral[200], text: neutral[800] };

type State = { text: string; look: Look; isOpen?: true };

const states: { readonly [status: string]: State | undefined } = {
  approved: { text: 'Incentivo aprovado', look: approved },
  partially_approved: { text: 'Incentivo parcialmente aprovado', look: approved },
  requested: { text: 'Incentivo solicitado', look: open },
  in_analysis: { text: 'Incentivo em análise', look: open, isOpen: true },
  in_manual_analysis: { text: 'Incentivo em análise', look: open, isOpen: true },
  rejected: { text: 'Incentivo reprovado', look: refused },
  error: { text: 'Incentivo reprovado', look: refused },
  expired: { text: 'Incentivo expirado', look: expired },
};

function pictureOf({ description, incentiveStatus: status }: AccountStatement) {
  const isCredit =
    description === 'Recarga de Saldo' || (description === 'Credito de incentivo' && !status);
  if (isCredit) return { Icon: CirclePlus, ground: neutral[100], text: neutral[800] };
  if (!status) return { Icon: ArrowLeftRight, ground: secondaryGreen[400], text: neutral[950] };
  return { Icon: HeartPulse, ...(states[status]?.look ?? expired) };
}
