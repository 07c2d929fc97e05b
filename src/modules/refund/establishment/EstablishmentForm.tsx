/*
 * Shows the fields for the pharmacy and the purchase. Typed values live in the surrounding form,
 * while the state and the city are chosen on screens of their own and come from the shared refund
 * state. NewEstablishment feeds that state back into the form as initial values, so that the
 * choices are validated with the rest.
 */
import { StyleSheet, View } from 'react-native';
import { FormField } from '@/components/FormField';
import { useRefundState } from '@/services/app-state';
import { useNavigation } from '@/services/navigation';
import { useAnotherTry, useStatus } from '@/services/status';
import { formFieldLook } from '../components/fieldLook';
import { NumberField } from '../components/NumberField';
import { PickerRow } from '../components/PickerRow';
import { maskCnpj, maskDay } from '../purchase/purchaseFields';

/** The fields for a pharmacy and a purchase. Has to be inside a form. */
export const EstablishmentForm = () => {
  const { navigate } = useNavigation();
  const { addWarning } = useStatus();
  const [{ state, city }] = useRefundState();

  // The current id goes along so that the list can mark the earlier choice.
  const openStates = useAnotherTry(() => navigate('refund/ufs', { ufID: state?.id ?? null }));
  // Cities are looked up by state.name, which holds the abbreviation, such as SP, and not the full
  // name. Without a state there is nothing to look up, so a warning appears and the screen stays.
  const openCities = useAnotherTry(() => {
    if (state?.name) {
      return navigate('refund/cities', { ufName: state.name, cityId: city?.id ?? null });
    }
    addWarning({ message: 'Selecione uma UF antes de prosseguir' });
  });

  // The field names have to match the keys of the schema in NewEstablishment, or a validation
  // error finds no field to appear at.
  return (
    <View style={styles.fields}>
      <NumberField name="cnpj" testID="EstablishmentForm-cnpj-input" label="CNPJ" mask={maskCnpj} />
      <FormField
        {...formFieldLook}
        name="name"
        testID="EstablishmentForm-name-input"
        label="Nome da farmácia/clínica/hospital"
        maxLength={18}
      />
      <PickerRow
        name="uf"
        testID="EstablishmentForm-uf"
        caption="Selecione um UF"
        captionLabel="selecione o estado"
        value={`${state?.description ?? ''} - ${state?.name ?? ''}`}
        valueLabel={state?.name ? `estado selecionado ${state.name}` : 'nenhum estado selecionado'}
        onPress={openStates}
      />
      <PickerRow
        name="city"
        testID="EstablishmentForm-city"
        caption="Selecione a cidade"
        value={city?.name ?? ''}
        valueLabel={city?.name ? `cidade selecionada ${city.name}` : 'nenhuma cidade selecionada'}
        onPress={openCities}
      />
      <FormField
        {...formFieldLook}
        name="neighborhood"
        testID="EstablishmentForm-neighborhood-input"
        label="Bairro"
        maxLength={45}
      />
      <NumberField
        name="couponDate"
        testID="EstablishmentForm-couponDate-input"
        label="Data da Compra"
        mask={maskDay}
      />
      <NumberField
        name="couponNumber"
        testID="EstablishmentForm-couponNumber-input"
        label="Número do Cupom"
      />
    </View>
  );
};

const styles = StyleSheet.create({ fields: { gap: 16, marginBottom: 24 } });
