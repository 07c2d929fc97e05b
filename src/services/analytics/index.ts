export { useFlowLogs } from './flowLogs';
export {
  type EventParameters,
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
