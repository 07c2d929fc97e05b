export { Divider } from './Divider';
export { EmptyState } from './EmptyState';
export { MonthsBar } from './MonthsBar';
export { StatementHeaderSkeleton } from './StatementHeaderSkeleton';
export { TotalBalanceItem } from './TotalBalanceItem';
export { TotalBalanceMember } from './TotalBalanceMember';
