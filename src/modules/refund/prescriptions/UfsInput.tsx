/*
 * Loads the states when it appears and offers them through `Autocomplete`. Typed text and a chosen
 * state both go to the parent, which owns the value. If loading ends without states, a message and
 * a button to try again appear below the field.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldMessage } from '@/components/TextFieldCleanComponent';
import { TheButton } from '@/components/TheButton';
import { useAnotherTry } from '@/services/status';
import {
  type FederativeUnit,
  useRefundStatesEffects,
} from '../establishment/useRefundStatesEffects';
import { Autocomplete } from './Autocomplete';

interface UfsInputProps {
  /** The typed text, or the full name of the state. */
  value: string;
  disabled: boolean;
  /**
   * Gets a string while the user types and the whole state once one is chosen, so the receiver has
   * to tell the two apart.
   */
  onChange: (value: string | FederativeUnit) => void;
}

/** Asks for a state. The user has to choose it from the list of suggestions. */
export const UfsInput = ({ value, disabled, onChange }: UfsInputProps) => {
  // `statesParsed` is missing until states have arrived. Only then does loading block the field: a
  // later reload leaves it usable.
  const { statesParsed, getStatesFromApi, loading } = useRefundStatesEffects();
  useEffect(() => {
    getStatesFromApi();
  }, [getStatesFromApi]);

  const tryAgain = useAnotherTry(getStatesFromApi);

  return (
    <View testID="UfsInput-component" style={styles.above}>
      <Autocomplete
        label="Digite uma UF"
        placeholder="Selecione uma UF"
        suggestionLabel="Digite um Estado(UF)"
        loading={loading && !statesParsed}
        disabled={disabled}
        suggestions={statesParsed}
        value={value}
        onChange={onChange}
      />
      {!loading && !statesParsed && (
        <>
          <FieldMessage error="Não foi possível carregar os estados" />
          <TheButton
            testID="UfsInput-retryButton"
            variant="text"
            color="primary"
            onPress={tryAgain}
          >
            Tentar novamente
          </TheButton>
        </>
      )}
    </View>
  );
};

/**
 * Needed besides the `zIndex` inside `Autocomplete`, which ranks only among siblings there; this
 * one lifts the list above the form's next fields.
 */
const styles = StyleSheet.create({ above: { zIndex: 1 } });
