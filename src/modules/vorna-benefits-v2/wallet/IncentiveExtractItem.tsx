/*
 * Draws an entry of the incentive's statement, which is of one of two kinds. An entry with an
 * incentive status is a request: it shows the request's value and opens its details on a press. An
 * entry without one is a plain movement that cannot be pressed. The status also decides the badge,
 * the icon and the colours, which come from incentiveStatus and pictureOf.
 */
import ArrowLeftRight from 'lucide-react-native/icons/arrow-left-right';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import { IconTile } from '@/components/icons';
import { Money } from '@/components/Money';
import { StatusPill } from '@/components/StatusPill';
import { VornaText } from '@/components/VornaText';
import type { AccountStatement } from '@/records/wallet';
import { incentiveStatus } from '@/services/benefits';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { EntryRow } from '../components/EntryRow';
import { entryTexts } from './entryTexts';
import type { ExtractItemProps } from './VornaExtractItem';

const { neutral, secondaryGreen } = theme.v2.palette;

/** An entry of the health incentive: a movement of money, or a request whose details can be opened. */
export const IncentiveExtractItem = ({ item, ...row }: ExtractItemProps) => {
  const { navigate } = useNavigation();
  const { incentiveStatus: status, incentiveDate, transactionDate } = item;
  // A movement without a value counts as 0 and shows that amount. A request without a value stays
  // empty, and the check further down then leaves the amount out.
  const value = status ? item.incentiveValue : (item.transactionValue ?? 0);
  const state = incentiveStatus(status);
  // Uses || and not ??, so an empty merchant name also gives way to the description.
  const name = item.merchantName || item.description || '';
  const { Icon, ground, color } = pictureOf(item);

  // A movement keeps its arrow, drawn in white, so the arrow still takes up its 16 points of
  // width. For a request in analysis, the text takes the place of the amount even if a value is
  // known.
  return (
    <EntryRow
      {...row}
      {...entryTexts(name, incentiveDate || transactionDate, value)}
      picture={
        <IconTile size={40} radius={12} color={ground}>
          <Icon size={24} color={color} />
        </IconTile>
      }
      badge={state && <StatusPill state={{ ground, text: state.color }}>{state.title}</StatusPill>}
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
      {state?.isInAnalysis ? (
        <VornaText kind="strong">Em análise</VornaText>
      ) : (
        value != null && <Money amount={value} />
      )}
    </EntryRow>
  );
};

function pictureOf({ description, incentiveStatus: status }: AccountStatement) {
  // A top-up is a credit whatever its status, while "Credito de incentivo" is one only without a
  // status. With a status it is treated as a request and gets the heart icon below.
  const isCredit =
    description === 'Recarga de Saldo' || (description === 'Credito de incentivo' && !status);
  if (isCredit) return { Icon: CirclePlus, ground: neutral[100], color: neutral[800] };
  if (!status) return { Icon: ArrowLeftRight, ground: secondaryGreen[400], color: neutral[950] };
  const state = incentiveStatus(status);
  // The fallbacks cover a status that yields no state or no pictogram: the icon takes the
  // pictogram's colour, then the state's text colour, then grey.
  return {
    Icon: HeartPulse,
    ground: state?.ground ?? neutral[200],
    color: state?.pictogram ?? state?.color ?? neutral[800],
  };
}
