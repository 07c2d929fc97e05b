import CloudOff from 'lucide-react-native/icons/cloud-off';
import { LiveMessage } from '@/components/LiveMessage';
import { theme } from '@/theme';
import { EmptyBlock } from './EmptyBlock';

export interface FailedBlockProps {
  /** What happened. */
  children: string;
  onRetry: () => void;
}

/** Stands where content would be when it could not be loaded, and is read out. */
export const FailedBlock = ({ children, onRetry }: FailedBlockProps) => (
  <LiveMessage spoken={children}>
    <EmptyBlock
      picture={<CloudOff size={24} color={theme.v2.palette.neutral[600]} />}
      action={{ label: 'Tentar novamente', onPress: onRetry }}
    >
      {children}
    </EmptyBlock>
  </LiveMessage>
);
