/*
 * Lays out the inputs for one prescription: state, council, number, date and, if there are any,
 * the products. The values live in `usePrescriptionForm`; each input shows a value from there and
 * reports changes to a setter or handler of the same hook. The button calls the hook's `submit`,
 * and its submitting flag both closes the inputs and shows the button as loading. This component
 * therefore holds no state and checks nothing itself.
 */
import { StyleSheet, View } from 'react-native';
import { TextFieldCleanComponent } from '@/components/TextFieldCleanComponent';
import { TheRadio } from '@/components/TheRadio';
import { TheText } from '@/components/TheText';
import type { RefundPrescription } from '@/records/refund';
import { isCoveredBy, type PrescriptionDetails } from '@/services/refund';
import { theme } from '@/theme';
import { ContinueButton } from '../components/ContinueButton';
import { fieldLook } from '../components/fieldLook';
import { InvoiceProduct, itemOf } from '../components/InvoiceProduct';
import { maskDay } from '../purchase/purchaseFields';
import { SectionHeader } from './SectionHeader';
import { UfsInput } from './UfsInput';
import { usePrescriptionForm } from './usePrescriptionForm';

interface PrescriptionFormProps {
  /**
   * Its `uuid` decides which products appear as checked: a product is compared with this
   * prescription, not merely with having one.
   */
  prescription: RefundPrescription;
  /** Called with the form's values when the register has found the prescriber. */
  onSubmitSuccess: (details: PrescriptionDetails) => Promise<void>;
}

/** Asks for the prescriber of a prescription and the products that it covers. */
export const PrescriptionForm = ({ prescription, onSubmitSuccess }: PrescriptionFormProps) => {
  // The callback is only handed on here. It is the hook that decides when to call it, so a change
  // to the order of submitting belongs there.
  const form = usePrescriptionForm(prescription, onSubmitSuccess);
  // The fields are closed while the prescriber is looked up, because changes would be lost.
  const disabled = form.isSubmitting;
  // The state has no description until something is typed or chosen, and the empty text keeps its
  // field controlled. The date passes through `maskDay` before it is stored, so the stored value
  // is already the masked one that the field shows. A radio is checked by comparing its council
  // with the stored one, so at most one of differing councils is on. The checks of the products
  // are worked out again at each render from the products themselves; `updateCheckedList` has to
  // change those for a check to become visible. Without products their heading is left out, too.
  return (
    <View testID="PrescriptionForm-component" style={styles.form}>
      <View style={styles.card}>
        <SectionHeader label="Dados da Receita" />
        <UfsInput
          value={form.uf.description ?? ''}
          disabled={disabled}
          onChange={form.onChangeUf}
        />
        <View>
          <TheText>Tipo</TheText>
          <View accessibilityRole="radiogroup" style={styles.councils}>
            {form.councils.map((council) => (
              <TheRadio
                key={council}
                testID={`PrescriptionForm-council-${council}`}
                label={council}
                color="primary"
                disabled={disabled}
                input={{ checked: council === form.council }}
                onChange={() => form.setCouncil(council)}
              />
            ))}
          </View>
        </View>
        <TextFieldCleanComponent
          {...fieldLook()}
          testID="PrescriptionForm-medicalAdviceNumber-input"
          label="Número conselho"
          accessibilityLabel="Número do conselho"
          placeholder="Digite um nome"
          maxLength={80}
          disabled={disabled}
          value={form.medicalAdviceNumber}
          onChange={form.setMedicalAdviceNumber}
        />
        <TextFieldCleanComponent
          {...fieldLook()}
          testID="PrescriptionForm-prescriptionDate-input"
          label="Data da receita"
          accessibilityLabel="Data da receita"
          placeholder="Data da receita"
          keyboardType="number-pad"
          autoCapitalize="none"
          disabled={disabled}
          value={form.prescriptionDate}
          onChange={(text) => form.setPrescriptionDate(maskDay(text))}
        />
        {form.productList.length > 0 && (
          <View>
            <SectionHeader label="Produtos" />
            {form.productList.map((product, place) => (
              <InvoiceProduct
                // biome-ignore lint/suspicious/noArrayIndexKey: the same product may be there twice
                key={place}
                item={{ ...itemOf(product), checked: isCoveredBy(product, prescription.uuid) }}
                canCheck
                disabled={disabled}
                onCheck={form.updateCheckedList}
              />
            ))}
          </View>
        )}
      </View>
      <ContinueButton loading={form.isSubmitting} onPress={form.submit} />
    </View>
  );
};

/**
 * The councils wrap onto a further line when they don't fit side by side, as on narrow screens or
 * with large text.
 */
const styles = StyleSheet.create({
  form: { gap: 24 },
  card: { gap: 16, padding: 16, borderRadius: 8, backgroundColor: theme.palette.common.white },
  councils: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
