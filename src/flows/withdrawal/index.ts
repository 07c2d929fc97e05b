export { useWithdrawallModalControl, WithdrawallModalProvider } from './WithdrawallModalProvider';
