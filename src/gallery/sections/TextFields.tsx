/*
 * Shows the text inputs of the app in the states that matter for their looks: empty, filled, with
 * a hint, with an error and disabled. Two fields keep their text in state so that typing can be
 * tried with them; the other samples are given fixed values or none. The outlined look of the
 * newer forms is a shared set of props defined at the end, and the password samples go through a
 * small wrapper that adds the eye to it.
 */
import CreditCard from 'lucide-react-native/icons/credit-card';
import Search from 'lucide-react-native/icons/search';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DebounceSearchInput } from '@/components/DebounceSearchInput';
import { DebounceSearchInput as DebounceSearchInputVorna } from '@/components/DebounceSearchInputVorna';
import { usePasswordEye } from '@/components/PasswordToggle';
import { TextFieldBlank } from '@/components/TextFieldBlank';
import {
  TextFieldCleanComponent,
  type TextFieldCleanProps,
} from '@/components/TextFieldCleanComponent';
import { TextInputField } from '@/components/TextInputField';
import { maskCpf } from '@/services/brazil';
import { theme } from '@/theme';
import { Specimen } from '../Specimen';

/**
 * Values and errors are often long on purpose, such as the e-mail address and its two-sentence
 * message, to show how a field copes with overflow.
 */
export const TextFields = () => {
  // Backs the first field, which gets the setter itself as onChange, so whatever the field reports
  // becomes the next value.
  const [login, setLogin] = useState('');
  // Belongs to the first TextFieldBlank alone; the one with an error has a constant value.
  const [cpf, setCpf] = useState('');
  // The input and meta props have the shape a form library hands to a field. They are written by
  // hand here, so error states appear without any form: the last sample sets touched, submitFailed
  // and pristine: false next to its error, as after a failed submit. Where the CPF is kept in
  // state, onChange turns what it receives into a string first. The samples named filled leave
  // vornaLook out and so show the component's default look.
  return (
    <>
      <Specimen name="TextFieldCleanComponent · entrada">
        <TextFieldCleanComponent
          {...vornaLook}
          label="E-mail ou CPF"
          placeholder="Digite seu e-mail ou CPF"
          value={login}
          onChange={setLogin}
        />
        <Password label="Senha" autocomplete="password" />
      </Specimen>
      <Specimen name="TextFieldCleanComponent · erro">
        <Password label="Senha" value="12345678" error="Senha ou usuário incorreto" />
        <TextFieldCleanComponent
          {...vornaLook}
          label="E-mail"
          value="maria.aparecida.da.conceicao.oliveira@empresa.com.br"
          error="Este endereço de e-mail já está em uso por outra pessoa. Confira se digitou certo ou recupere sua senha."
        />
      </Specimen>
      <Specimen name="TextFieldCleanComponent · dica, inativo">
        <TextFieldCleanComponent {...vornaLook} label="Matrícula" helperText="Está no seu crachá" />
        <TextFieldCleanComponent {...vornaLook} label="CPF" value="123.456.789-09" disabled />
      </Specimen>
      <Specimen name="TextFieldCleanComponent · filled">
        <TextFieldCleanComponent label="Nome da mãe" helperText="Como está no seu documento" />
        <TextFieldCleanComponent label="Nome da mãe" value="Ana" error="Digite o nome completo" />
      </Specimen>
      <Specimen name="TextInputField">
        <TextInputField
          label="Mensagem"
          multiline
          rows={3}
          maxLength={255}
          input={{ name: 'message', value: 'Meu cartão não chegou' }}
        />
        <TextInputField
          label="Telefone"
          keyboardType="phone-pad"
          input={{ name: 'phone', value: '(11) 9' }}
          meta={{ touched: true, error: 'Telefone incompleto' }}
        />
        <TextInputField
          label="Cartão"
          icon={<CreditCard color={neutral[700]} />}
          inputAdornment={<Search color={neutral[700]} />}
          input={{ name: 'card', value: 'Cartão da Maria Aparecida da Conceição' }}
        />
        <TextInputField label="Apelido" icon={<CreditCard color={neutral[700]} />} />
      </Specimen>
      <Specimen name="DebounceSearchInput">
        <DebounceSearchInput
          label="Nome da farmácia"
          showClearButton
          inputAdornment={<Search size={20} color={theme.palette.primary.main} />}
        />
        <DebounceSearchInputVorna
          label="Buscar"
          placeholder="Buscar"
          autoFocus={false}
          showClearButton
          inputAdornment={<Search size={20} color={neutral[900]} />}
        />
      </Specimen>
      <Specimen name="TextFieldBlank" height={160} flush>
        <TextFieldBlank
          accessibilityLabel="CPF"
          placeholder="000.000.000-00"
          keyboardType="number-pad"
          formatter={maskCpf}
          input={{ name: 'cpf', value: cpf, onChange: (text) => setCpf(String(text)) }}
        />
      </Specimen>
      <Specimen name="TextFieldBlank · erro" height={160} flush>
        <TextFieldBlank
          accessibilityLabel="CPF"
          input={{ name: 'cpf', value: '123.456.789-00' }}
          meta={{ touched: true, submitFailed: true, pristine: false, error: 'O CPF não é válido' }}
        />
      </Specimen>
    </>
  );
};

/**
 * Wraps the hook in a component so that each password field makes its own usePasswordEye call.
 * Calling it once in TextFields would give both fields the same eye.
 */
const Password = (props: TextFieldCleanProps) => {
  const eye = usePasswordEye();
  // The order of the spreads decides who wins: the caller's props override the shared look, and
  // what the hook returns overrides both. A caller therefore cannot replace a prop that the hook
  // sets.
  return <TextFieldCleanComponent {...vornaLook} {...props} {...eye} />;
};

/**
 * Has to come before vornaLook, which reads styles.outline while the module is being evaluated.
 */
const styles = StyleSheet.create({ outline: { borderRadius: 8 } });

/**
 * Also read at once by vornaLook below, so it must stay above it. TextFields uses neutral further
 * up, which works because its body runs later, at render.
 */
const { neutral, primaryVorna } = theme.v2.palette;

/** The colours of fields in forms of the new interface. */
const vornaLook: TextFieldCleanProps = {
  variant: 'outlined',
  textFontColor: neutral[900],
  outlineColor: neutral[600],
  activeOutlineColor: primaryVorna.key,
  placeholderFontColor: neutral[700],
  outlineStyle: styles.outline,
};
