/*
 * Shows a fixed message and a small drawing in place of an empty list of transactions. The caller
 * chooses only the tone, which is handed on to `EmptyBlock`.
 */
import { Circle, G, Path, Rect, Svg } from 'react-native-svg';
import { EmptyBlock, type EmptyBlockProps } from '@/components/Notice';

/** Shown in a statement that has no entries. */
export const TransactionEmpty = ({ tone }: Pick<EmptyBlockProps, 'tone'>) => (
  <EmptyBlock picture={<EmptyReceipt />} tone={tone}>
    Você ainda não fez nenhuma transação.
  </EmptyBlock>
);

/**
 * Later shapes cover earlier ones, so the order matters: backdrop, white receipt, its outline, the
 * lines of text, then the clock over the receipt's corner. The view box equals the size, so one
 * unit is one layout pixel.
 */
const EmptyReceipt = () => (
  <Svg width={104} height={72} viewBox="0 0 104 72">
    <Rect x={4} y={14} width={96} height={44} rx={22} fill="#E6EDED" />
    <Path d="M34 6H70V64L64 60L58 64L52 60L46 64L40 60L34 64Z" fill="#FFFFFF" />
    <Path
      d="M34 6H70V64L64 60L58 64L52 60L46 64L40 60L34 64Z"
      fill="none"
      stroke="#478386"
      strokeWidth={2}
      strokeLinejoin="round"
    />
    <G stroke="#B0C7C6" strokeWidth={4} strokeLinecap="round">
      <Path d="M42 18H52M42 28H62M42 38H58" />
    </G>
    <Circle cx={72} cy={48} r={11} fill="#B4FF2C" />
    <Path
      d="M72 42.500V48L76 50.500"
      fill="none"
      stroke="#00201E"
      strokeWidth={2.5}
      strokeLinecap="round"
    />
  </Svg>
);
