export { Divider } from './Divider';
export { EmptyState } from './EmptyState';
export { MonthsBar } from './MonthsBar';
export { StatementHeaderSkeleton } from './StatementHeaderSkeleton';
export { SwipeList } from './SwipeList';
export { TotalBalanceItem } from './TotalBalanceItem';
export { TotalBalanceMember } from './TotalBalanceMember';
