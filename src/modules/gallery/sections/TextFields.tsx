/*
 * Shows text, password and search fields empty, filled, disabled and with errors. Three fields can
 * be edited through the states of `TextFields`, and each `Password` keeps its own visibility. The
 * other values are fixed samples. `useVornaLook` supplies the colours of the outlined look, and
 * fields that don't spread it show the default look.
 */
import Search from 'lucide-react-native/icons/search';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { cpfFormat } from '@/brazil';
import { DebounceSearchInput } from '@/components/DebounceSearchInput';
import { DebounceSearchInput as DebounceSearchInputVorna } from '@/components/DebounceSearchInputVorna';
import { PasswordToggle } from '@/components/PasswordToggle';
import { TextFieldBlank } from '@/components/TextFieldBlank';
import {
  TextFieldCleanComponent,
  type TextFieldCleanProps,
} from '@/components/TextFieldCleanComponent';
import { TextInputField } from '@/components/TextInputField';
import { useTheme } from '@/theme';

/** Text and search fields in their states. */
export const TextFields = () => {
  // The two search fields take the colour of their icon from different palettes: `palette` for the
  // first, `v2` for the second.
  const { palette, v2 } = useTheme();
  const [login, setLogin] = useState('');
  // Holds the text that the field reports after `cpfFormat` is given to it as formatter. The
  // `maxLength` of 14 counts the punctuation: 11 digits, two dots and a hyphen.
  const [cpf, setCpf] = useState('');
  const [searched, setSearched] = useState('');
  // `useVornaLook` is a hook called inside the JSX. That works because these fields are rendered
  // without conditions; putting one behind a condition would change the number of hook calls
  // between renders.
  return (
    <View style={styles.list}>
      <TextFieldCleanComponent
        {...useVornaLook()}
        label="E-mail ou CPF"
        placeholder="Digite seu e-mail ou CPF"
        value={login}
        onChange={setLogin}
      />
      <Password label="Senha" autocomplete="password" />
      <Password label="Senha" value="12345678" error="Senha ou usuário incorreto" />
      <TextFieldCleanComponent
        {...useVornaLook()}
        label="E-mail"
        value="maria.aparecida.da.conceicao.oliveira@empresa.com.br"
        error="Este endereço de e-mail já está em uso por outra pessoa. Confira se digitou certo ou recupere sua senha."
      />
      <TextFieldCleanComponent
        {...useVornaLook()}
        label="Matrícula"
        helperText="Está no seu crachá"
      />
      <TextFieldCleanComponent {...useVornaLook()} label="CPF" value="123.456.789-09" disabled />
      <TextFieldCleanComponent label="Nome da mãe" helperText="Como está no seu documento" />
      <TextFieldCleanComponent label="Nome da mãe" value="Ana" error="Digite o nome completo" />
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
      <DebounceSearchInput
        label="Nome da farmácia"
        showClearButton
        inputAdornment={<Search size={20} color={palette.primary.main} />}
      />
      <DebounceSearchInputVorna
        label="Buscar"
        placeholder="Buscar"
        autoFocus={false}
        showClearButton
        value={searched}
        onChange={setSearched}
        inputAdornment={<Search size={20} color={v2.palette.neutral[900]} />}
      />
      <View style={styles.blank}>
        <TextFieldBlank
          placeholder="000.000.000-00"
          keyboardType="number-pad"
          maxLength={14}
          formatter={cpfFormat}
          input={{ name: 'cpf', value: cpf, onChange: (text) => setCpf(String(text)) }}
        />
      </View>
      <View style={styles.blank}>
        <TextFieldBlank
          input={{ name: 'cpf', value: '123.456.789-00' }}
          meta={{ touched: true, submitFailed: true, pristine: false, error: 'O CPF não é válido' }}
        />
      </View>
    </View>
  );
};

/**
 * A password field with a button that shows or hides the text. The order of the spreads matters:
 * the props of the caller override the look, while `secureTextEntry` and the adornment come last
 * and can't be overridden.
 */
const Password = (props: TextFieldCleanProps) => {
  // Starts hidden. The state belongs to each instance, so revealing one sample leaves the other
  // hidden.
  const [visible, setVisible] = useState(false);
  return (
    <TextFieldCleanComponent
      {...useVornaLook()}
      {...props}
      secureTextEntry={!visible}
      inputAdornment={<PasswordToggle visible={visible} onPress={() => setVisible(!visible)} />}
    />
  );
};

/** The colours that the new interface's forms give to their fields. */
function useVornaLook(): TextFieldCleanProps {
  // Reads the theme through `useTheme`, so this function may only be called while a component
  // renders.
  const { neutral, primaryVorna } = useTheme().v2.palette;
  // Spread it before the field's own props, so that they can replace a colour.
  return {
    variant: 'outlined',
    textFontColor: neutral[900],
    outlineColor: neutral[600],
    activeOutlineColor: primaryVorna.key,
    placeholderFontColor: neutral[700],
    outlineStyle: styles.outline,
  };
}

/**
 * `blank` gives each `TextFieldBlank` a fixed height of 160, whatever the field needs itself.
 */
const styles = StyleSheet.create({
  list: { gap: 16, width: '100%' },
  outline: { borderRadius: 8 },
  blank: { height: 160 },
});
