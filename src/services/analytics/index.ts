export type { EventParameters } from '@/platform/analytics';
export { useFlowLogs } from './flowLogs';
export {
  eventNamed,
  logAppOpen,
  logEvent,
  logMessage,
  logScreenView,
  reportFailure,
  setBenefitsUser,
  useLogger,
} from './log';
export * from './onboardingEvents';
export { describeFailure, withoutDigits, withoutSecrets } from './secrets';
export * from './shortcutEvents';
export * from './signInEvents';
