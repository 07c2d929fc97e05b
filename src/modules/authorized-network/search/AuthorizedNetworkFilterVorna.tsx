/*
 * Lets the user choose opening hours and a type on a full page, and applies both together. The
 * choices live in the page as a draft until the footer button converts them, logs them and passes
 * them to setFilter. Closing the page by the header or the system's back request drops nothing
 * that was applied before. Two extras, a jump to the user's location and a clear button, appear
 * only when the caller supplies their callbacks. The props shared with the old interface's filter
 * are declared here too.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Chip } from '@/components/Chip';
import { FocusTrap } from '@/components/FocusTrap';
import { ScreenModal } from '@/components/LayerHost';
import { ListRow } from '@/components/ListRow';
import { Page } from '@/components/Page';
import { TheRadio } from '@/components/TheRadio';
import { VornaText } from '@/components/VornaText';
import type { FilterChoice } from '@/records/establishment';
import { logEvent } from '@/services/analytics';
import { theme } from '@/theme';
import { logNetworkView } from '../analytics';
import { initialValues, openingChoices, toFilterChoice, typeChoices } from './filterForm';

const { palette, border, space } = theme.v2;

export interface FilterProps {
  /**
   * Controlled by the caller: the page asks to be closed through showFilter(false) and stays until
   * this turns false.
   */
  open: boolean;
  showFilter: (isOpen: boolean) => void;
  /** The filters that are applied now. */
  filter?: Partial<FilterChoice>;
  /**
   * Gets a complete choice, with all four flags set, so the caller can replace the old filter
   * instead of merging into it.
   */
  setFilter: (choice: FilterChoice) => void;
}

interface FilterVornaProps extends FilterProps {
  /**
   * Without this callback the row for the current location is left out.
   */
  goToUserLocation?: () => void;
  /**
   * Without this callback the header has no "Limpar" button. The button runs the callback alone,
   * so closing the page is up to the caller.
   */
  clearFilter?: () => void;
}

/** The search's filters in the new interface, on a page of their own. */
export const AuthorizedNetworkFilterVorna = (props: FilterVornaProps) => (
  <ScreenModal
    visible={props.open}
    animationType="slide"
    statusBarTranslucent
    navigationBarTranslucent
    onRequestClose={() => props.showFilter(false)}
  >
    <FilterPage {...props} />
  </ScreenModal>
);

/**
 * Takes `open` as well as being inside the modal, because the focus trap has to learn that the
 * page is leaving as soon as `open` turns false, even if the page is still mounted then.
 */
const FilterPage = ({
  open,
  showFilter,
  filter,
  setFilter,
  goToUserLocation,
  clearFilter,
}: FilterVornaProps) => {
  // The type starts as 'all', which equals none of the chip values, so no chip is selected at
  // first. Pressing a chip replaces the type, which keeps at most one chip selected.
  const [values, setValues] = useState(() => initialValues(filter));

  function apply() {
    // Converted once, before anything else runs, so that the logged choice and the applied one are
    // the same object.
    const choice = toFilterChoice(values);
    showFilter(false);
    logEvent('aplicacao_filtro_busca', {
      filtro_horario: choice.is24Hours,
      filtro_tipo_estab: choice,
      filtro_medicamento: typeChoices,
    });
    logNetworkView();
    // Called even if the user changed nothing. In useNameSearch this stores a new object and so
    // starts a new search, which means that the button also works as a refresh.
    setFilter(choice);
  }

  return (
    <FocusTrap isLeaving={!open} style={styles.fill}>
      <Page
        header={{
          title: 'Filtrar',
          titleAccessibilityHint: 'Modal de filtrar',
          customIcon: <X size={24} color={palette.neutral[900]} />,
          backButtonAccessibilityHint: 'Botão de voltar para tela anterior.',
          // Leaves without setFilter, so the choices ticked since the page was mounted are not
          // applied.
          onPressBack: () => showFilter(false),
          rightContent: clearFilter && (
            <Button variant="terciary" label="Limpar" onPress={clearFilter} style={styles.clear} />
          ),
        }}
        contentStyle={styles.content}
        footer={
          <Button
            label="Ver resultados"
            size="lg"
            fullWidth
            accessibilityHint="Irá buscar resultados conforme os filtros"
            onPress={apply}
          />
        }
      >
        {goToUserLocation && (
          <ListRow
            title="Usar minha localização atual"
            icon={<MapPin size={16} color={palette.primaryVorna.key} />}
            hasChevron={false}
            hasDivider={false}
            onPress={() => {
              // Moves to the user's location and closes the page, but skips apply(): ticked
              // choices that were not yet applied stay without effect.
              goToUserLocation();
              showFilter(false);
            }}
          />
        )}
        <View testID="formFilterFormsAuthorizedNetwork" style={styles.form}>
          <View
            accessibilityRole="radiogroup"
            accessibilityLabel="Horário de atendimento"
            style={styles.hours}
          >
            <VornaText kind="section">Horário</VornaText>
            <View style={styles.choices}>
              {openingChoices.map(({ label, value }) => (
                <TheRadio
                  key={label}
                  color="primaryBrand"
                  label={label}
                  style={styles.choice}
                  input={{ checked: values.is24Hours === value }}
                  onChange={() => setValues({ ...values, is24Hours: value })}
                />
              ))}
            </View>
          </View>
          <View style={styles.types}>
            <VornaText kind="section">Tipo de medicamento</VornaText>
            <VornaText
              kind="secondary"
              tone="quiet"
              accessibilityLabel=" Esse filtro só se aplica às redes de farmácia"
            >
              Esse filtro só se aplica às redes de farmácia
            </VornaText>
            <View
              accessibilityRole="radiogroup"
              accessibilityLabel="Tipo de medicamento"
              style={styles.chips}
            >
              {typeChoices.map(({ id, label, value }) => (
                <Chip
                  key={id}
                  isDark
                  label={label}
                  isSelected={values.type === value}
                  onPress={() => setValues({ ...values, type: value })}
                />
              ))}
            </View>
          </View>
        </View>
      </Page>
    </FocusTrap>
  );
};

/**
 * `clear` removes the button's own padding and minimum height, so that it takes no more room in
 * the header than its label needs. `hours` draws lines above and below only, which sets the group
 * off from what surrounds it.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  clear: { paddingVertical: 0, paddingHorizontal: 0, minHeight: 0 },
  content: { paddingTop: space.xs },
  form: { gap: space.lg, paddingTop: space.xs },
  hours: {
    paddingVertical: space.lg,
    borderTopWidth: border.width.hairline,
    borderBottomWidth: border.width.hairline,
    borderColor: palette.neutral[200],
  },
  // Puts the drawn circles in line with the title, although their touch areas are wider.
  choices: { marginLeft: -space.xs },
  choice: { ...theme.v2.text.body, color: theme.v2.tone.plain },
  types: { gap: space.xs },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.xs, marginTop: space.xs },
});
