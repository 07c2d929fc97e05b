/*
 * Shows the filters as a form in a coloured modal, with one radio group for the opening hours and
 * one for the pharmacy type. The form keeps its own draft of the choices, so ticking a radio
 * changes nothing outside it. The apply button turns the draft into a FilterChoice and hands it to
 * setFilter, while the back button and the modal's own close just call showFilter(false) and leave
 * the applied filters as they were.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackButton } from '@/components/BackButton';
import { Hr } from '@/components/Hr';
import { useInsets } from '@/components/Screen';
import { TheButton } from '@/components/TheButton';
import { TheModal } from '@/components/TheModal';
import { TheRadio } from '@/components/TheRadio';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';
import type { FilterProps } from './AuthorizedNetworkFilterVorna';
import { initialValues, openingChoices, toFilterChoice, typeChoices } from './filterForm';

/** The search's filters in the old interface. */
export const AuthorizedNetworkFilter = ({ open, ...props }: FilterProps) => (
  <TheModal
    open={open}
    bgcolor="primary"
    contentPadding={false}
    customButton
    statusBarTranslucent
    mobileKeepSafeArea={false}
    onClose={() => props.showFilter(false)}
  >
    <FilterForm {...props} />
  </TheModal>
);

/**
 * Kept apart from the modal so that the draft belongs to the modal's content and starts anew
 * whenever that content is mounted.
 */
const FilterForm = ({ showFilter, filter, setFilter }: Omit<FilterProps, 'open'>) => {
  // The initialiser runs on mount only, so a filter that changes while the form stays mounted does
  // not overwrite what the user has ticked.
  const [values, setValues] = useState(() => initialValues(filter));
  // The modal is told not to keep the safe area, so the form adds the insets to its own padding: a
  // top inset of 44 gives 60.
  const { top, bottom } = useInsets();

  function apply() {
    showFilter(false);
    setFilter(toFilterChoice(values));
  }

  return (
    <View
      testID="formFilterFormsAuthorizedNetwork"
      style={[styles.form, { paddingTop: top + 16, paddingBottom: bottom + 24 }]}
    >
      <BackButton
        align="flex-start"
        leftMargin={false}
        htmlColor="white"
        onPress={() => showFilter(false)}
      />
      <TheText variant="h4" color="white" accessibilityRole="header">
        Filtros
      </TheText>
      <View accessibilityRole="radiogroup" accessibilityLabel="Horário de atendimento">
        <TheText variant="h5" color="white">
          Horário
        </TheText>
        {openingChoices.map(({ label, value }) => (
          <TheRadio
            key={label}
            color="white"
            labelColor="white"
            label={label}
            input={{ checked: values.is24Hours === value }}
            onChange={() => setValues({ ...values, is24Hours: value })}
          />
        ))}
      </View>
      <Hr color={theme.palette.primary.light} />
      <View accessibilityRole="radiogroup" accessibilityLabel="Tipo de Farmácia">
        <TheText variant="h5" color="white">
          Tipo
        </TheText>
        {[{ label: 'Todos', value: 'all' } as const, ...typeChoices].map(({ label, value }) => (
          <TheRadio
            key={label}
            color="white"
            labelColor="white"
            label={label}
            input={{ checked: values.type === value }}
            onChange={() => setValues({ ...values, type: value })}
          />
        ))}
      </View>
      <TheButton
        color="white"
        fullWidth
        accessibilityLabel="Aplicar filtros"
        accessibilityHint="Irá buscar resultados conforme os filtros"
        onPress={apply}
      >
        Aplicar filtros
      </TheButton>
    </View>
  );
};

const styles = StyleSheet.create({ form: { gap: 24, paddingHorizontal: 24 } });
