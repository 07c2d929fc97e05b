export { PushNotifications } from './PushNotifications';
export type { PushDeviceRegistration, RegistrationData } from './types';
