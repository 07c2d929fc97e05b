/*
 * Shows checkboxes, a switch and radio buttons in their states. Two pieces of state make some of
 * them live: `agreed` drives both the first checkbox and the first switch, so changing one changes
 * the other, and `reason` holds the text of the chosen radio. The remaining samples have no
 * handler and show a fixed state.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { TheCheckbox } from '@/components/TheCheckbox';
import { TheRadio } from '@/components/TheRadio';
import { TheSwitch } from '@/components/TheSwitch';
import { theme } from '@/theme';
import { Specimen } from '../Specimen';

/**
 * Each text is label, value and key at once, so no two may be equal.
 */
const REASONS = ['Não recebi meu cartão', 'Meu cartão foi recusado', 'Outro motivo'];

export const Choices = () => {
  const [agreed, setAgreed] = useState(false);
  // Starts with the first reason, so one radio is checked from the beginning.
  const [reason, setReason] = useState(REASONS[0]);
  // A radio is checked if its value equals `reason`: after a press on 'Outro motivo' only the
  // third one is. `String` turns the event's value into the text that the state holds.
  return (
    <>
      <Specimen name="TheCheckbox">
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
      </Specimen>
      <Specimen name="TheCheckbox · white" background={theme.palette.primary.main}>
        <TheCheckbox
          color="white"
          labelColor="white"
          label="Sobre fundo escuro"
          input={{ checked: true }}
        />
      </Specimen>
      <Specimen name="TheSwitch">
        <TheSwitch
          color="primary"
          label="Receber avisos"
          input={{ checked: agreed }}
          onChange={({ target }) => setAgreed(target.checked)}
        />
        <TheSwitch label="Indisponível no momento" disabled />
      </Specimen>
      <Specimen name="TheRadio">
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
      </Specimen>
    </>
  );
};
