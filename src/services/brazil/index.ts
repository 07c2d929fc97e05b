export {
  getCnpjFromKey,
  getCnpjFromReceipt,
  getCnpjFromUrlPattern,
  isAccessKeyValid,
} from './accessKey';
export { cnpjFormat, isCNPJValid } from './cnpj';
export { cpfFormat, cpfValidationSchema, isCPFValid, maskCpf } from './cpf';
export { formatCurrency, formatForAccessibility, unMaskCurrency } from './currency';
export { stringOnlyNumbers } from './digits';
export { isMobileNumber, isValidPhone, maskPhone, phoneFormat } from './phone';
export { isEmpty, setAndDelete } from './records';
