/*
 * Shows a one-field CPF form against a pretend server, so the waiting state, an error tied to a
 * field and a success can be tried with no backend behind submit. AsyncForm gets the validation
 * schema and a transform that reduces the typed text to digits. The submit handler then waits and
 * either throws an error shaped like a GraphQL one or stores the CPF, which shows up in the
 * specimen's name.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AsyncForm } from '@/components/AsyncForm';
import { FormField } from '@/components/FormField';
import { TheButton } from '@/components/TheButton';
import { cpfFormat, cpfValidationSchema, maskCpf } from '@/services/brazil';
import { digitsOf } from '@/services/text';
import { Specimen } from '../Specimen';

type Values = { cpf: string };

/** For this CPF the gallery plays an error of the server. */
const TAKEN = '52998224725';

export const Forms = () => {
  const [sent, setSent] = useState('');
  const submit = async ({ cpf }: Values) => {
    // The 800 ms pause keeps the promise pending long enough for the button's loading and disabled
    // look to be seen.
    await new Promise((answered) => setTimeout(answered, 800));
    // TAKEN holds bare digits, so this match relies on transformValues: 529.982.247-25 has to
    // arrive as 52998224725. The cpf key in the thrown state is the same as the field's name.
    if (cpf === TAKEN) {
      throw {
        graphQLErrors: [{ message: 'Revise os dados', state: { cpf: ['CPF já cadastrado'] } }],
      };
    }
    // The throw above skips this step, so after a rejected CPF the specimen's name still shows the
    // last accepted one.
    setSent(cpf);
  };
  return (
    <Specimen name={`AsyncForm · FormField${sent && ` · enviado ${sent}`}`}>
      <AsyncForm<Values>
        formName="gallery"
        validationSchema={cpfValidationSchema()}
        transformValues={({ cpf }) => ({ cpf: digitsOf(cpf) })}
        onSubmit={submit}
        render={({ handleSubmit, submitting }) => (
          <View style={styles.form}>
            <FormField
              name="cpf"
              label="CPF"
              mask={maskCpf}
              keyboardType="number-pad"
              helperText={`O servidor já conhece ${cpfFormat(TAKEN)}`}
              onSubmitEditing={() => handleSubmit()}
            />
            <TheButton
              color="primary"
              fullWidth
              loading={submitting}
              disabled={submitting}
              onPress={() => handleSubmit()}
            >
              Enviar
            </TheButton>
          </View>
        )}
      />
    </Specimen>
  );
};

const styles = StyleSheet.create({ form: { gap: 12 } });
