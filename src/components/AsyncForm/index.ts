export { AsyncForm } from './AsyncForm';
export { AsyncFormBase, type AsyncFormProps } from './AsyncFormBase';
export { fromLocalStorage, wipeFormData } from './draft';
export { FormStateToStore } from './FormStateToStore';
export { convertGraphQLErrors, type FormErrors, type ServerError } from './serverErrors';
export { validationErrors } from './validation';
