import { object, string } from 'yup';
import { isCPFValid } from '@/services/brazil';
import { isValidEmail } from '@/services/text';

/** The rules for the fields of step one. The first rule that isn't met is shown. */
export const registerAccountFormValidationSchema = object({
  name: string().trim().required('Nome e sobrenome é um campo obrigatório'),
  cpf: string()
    .required('CPF é um campo obrigatório')
    .test('cpf', 'O CPF é inválido', (cpf) => isCPFValid(cpf)),
  phoneNumber: string().matches(/^\(\d{2}\) \d{5}-\d{4}$/, 'Número de telefone inválido'),
});

/** The rules for the fields of step two. The enrolment number has rules only if the company asks for it. */
export const registerAccountStepTwoFormValidationSchema = (enableEnrollment: boolean) =>
  object({
    ...(enableEnrollment && { enrollment }),
    email: string()
      .required('Email é um campo obrigatório')
      .test('email', 'Email inválido', (email) => isValidEmail(email))
      // Mail doesn't arrive at addresses with accents, and the sign-in takes none.
      .matches(/^[!-~]*$/, 'Email inválido'),
  });

const enrollment = string()
  .required('Número de matrícula é um campo obrigatório')
  .matches(/^[a-z\d]+$/i, 'Número de matrícula inválido');
