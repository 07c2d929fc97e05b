import { RefreshControl, type RefreshControlProps } from 'react-native';
import { useAnotherTry } from '@/services/status';
import { theme } from '@/theme';

interface PullToRefreshProps extends Omit<RefreshControlProps, 'tintColor' | 'colors'> {
  onRefresh: () => void;
  color?: string;
}

/**
 * For the `refreshControl` of scroll views and lists: loads the content again when the user pulls it down,
 * and removes the errors of the last try.
 */
export const PullToRefresh = ({
  onRefresh,
  color = theme.palette.primary.main,
  ...control
}: PullToRefreshProps) => (
  <RefreshControl
    {...control}
    onRefresh={useAnotherTry(onRefresh)}
    tintColor={color}
    colors={[color]}
  />
);
