/*
 * Shows check boxes and radio buttons side by side: editable, disabled, with an error and on a
 * dark background. Only the first check box and the group of reasons react, through the two
 * states; the other samples have fixed values and no handler.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TheCheckbox } from '@/components/TheCheckbox';
import { TheRadio } from '@/components/TheRadio';
import { useTheme } from '@/theme';

/**
 * Each text is the key, the label and the value of its button, so the texts must differ.
 */
const REASONS = ['Não recebi meu cartão', 'Meu cartão foi recusado', 'Outro motivo'];

/** Check boxes and radio buttons in their states. */
export const Choices = () => {
  const { palette } = useTheme();
  const [agreed, setAgreed] = useState(false);
  // The first reason starts out selected. A button is checked when its value equals this state, so
  // choosing one clears the one before.
  const [reason, setReason] = useState(REASONS[0]);
  return (
    <View>
      <TheCheckbox
        color="primary"
        label="Li e aceito os Termos de Uso e a Política de Privacidade, e autorizo o tratamento dos meus dados de saúde"
        input={{ checked: agreed }}
        onChange={({ target }) => setAgreed(target.checked)}
      />
      <TheCheckbox label="Quero receber novidades" input={{ checked: true }} disabled />
      <TheCheckbox
        color="secondary"
        label="Sou o titular do cartão"
        meta={{ touched: true, error: 'Confirme para continuar' }}
      />
      <View style={[styles.dark, { backgroundColor: palette.primary.main }]}>
        <TheCheckbox
          color="white"
          labelColor="white"
          label="Sobre fundo escuro"
          input={{ checked: true }}
        />
      </View>
      <View accessibilityRole="radiogroup" accessibilityLabel="Motivo do contato">
        {REASONS.map((value) => (
          <TheRadio
            key={value}
            color="primary"
            label={value}
            input={{ name: 'reason', value, checked: value === reason }}
            onChange={({ target }) => setReason(String(target.value))}
          />
        ))}
        <TheRadio label="Indisponível no momento" disabled />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({ dark: { borderRadius: 8, marginVertical: 8 } });
