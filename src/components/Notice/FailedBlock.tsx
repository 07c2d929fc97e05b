/*
 * Fills an `EmptyBlock` with a cloud icon, the text of the failure and a button for another try.
 * The block shows the text and also has it announced.
 */
import CloudOff from 'lucide-react-native/icons/cloud-off';
import { IconTile } from '@/components/icons';
import { useAnotherTry } from '@/services/status';
import { theme } from '@/theme';
import { EmptyBlock, type EmptyBlockProps } from './EmptyBlock';

const { neutral } = theme.v2.palette;

/**
 * A missing `tone` is passed on as `undefined`, so the default of `EmptyBlock` applies.
 */
interface FailedBlockProps extends Pick<EmptyBlockProps, 'tone'> {
  /** What happened. */
  children: string;
  onRetry: () => void;
  retryLabel?: string;
}

/** Shown in place of content that could not be loaded. */
export const FailedBlock = ({
  children,
  onRetry,
  retryLabel = 'Tentar novamente',
  tone,
}: FailedBlockProps) => {
  // The button calls the function from this hook, not `onRetry` directly.
  const tryAgain = useAnotherTry(onRetry);
  return (
    <EmptyBlock
      tone={tone}
      picture={
        <IconTile size={64} color={neutral[100]}>
          <CloudOff size={28} color={neutral[700]} />
        </IconTile>
      }
      action={{ label: retryLabel, onPress: tryAgain }}
    >
      {children}
    </EmptyBlock>
  );
};
