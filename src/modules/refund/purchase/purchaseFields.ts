import { string } from 'yup';
import { isCNPJValid } from '@/services/brazil';
import { digitsOf, maskDigits } from '@/services/text';
import { couponDateValidation } from '../models/couponChecks';

// The common fields of the forms about a purchase.

export const maskCnpj = (typed: string) => maskDigits(typed, '99.999.999/9999-99');
export const maskDay = (typed: string) => maskDigits(typed, '99/99/9999');

/**
 * Gives the first number in the text, with at most `most` digits. A pasted text may have more than the number:
 * "0429-3" is 0429, and "12340 Série 1" is 12340.
 */
export const maskNumber = (typed: string, most = 10) =>
  digitsOf(typed.match(/\d[\d.\s]*/)?.[0]).slice(0, most);

export const purchaseRules = {
  cnpj: string()
    .required('CNPJ é um campo obrigatório')
    .test('cnpj', 'CNPJ é invalida', (text) => isCNPJValid(text.replace(/[^\w\s]/g, ''))),
  couponDate: string()
    .required('Data da compra é um campo obrigatório')
    .test('date', 'Data da compra inválida.', couponDateValidation),
  couponNumber: string().required('Número do cupom é um campo obrigatório'),
};
