export { hasLocationPermission, requestLocationPermission } from './permission';
