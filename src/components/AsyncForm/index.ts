export { AsyncForm } from './AsyncForm';
export { validationErrors } from './validation';
