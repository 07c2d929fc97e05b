export { useFlowLogs } from './flowLogs';
export {
  eventNamed,
  logEvent,
  logMessage,
  reportFailure,
  setBenefitsUser,
  useLogger,
} from './log';
export * from './onboardingEvents';
export { describeFailure, withoutDigits, withoutSecrets } from './secrets';
export * from './shortcutEvents';
export * from './signInEvents';
