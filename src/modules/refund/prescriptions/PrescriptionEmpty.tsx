/*
 * Fills the space of an empty list with a centred illustration and a message below it.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Prescription } from '@/components/illustrations/Prescription';
import { TheText } from '@/components/TheText';

/** Says that there are no prescriptions yet. */
export const PrescriptionEmpty = ({
  message = 'Você ainda não anexou nenhuma receita',
}: {
  message?: string;
}) => {
  // The hook renders again when the window changes, for example on rotation, so the picture
  // follows. A window of 400 by 800 gives a picture of 320 by 320.
  const { width, height } = useWindowDimensions();
  return (
    <View testID="componentPrescriptionEmpty" style={styles.column}>
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel="Imagem de receita não anequiçada"
      >
        <Prescription width={width * 0.8} height={height * 0.4} />
      </View>
      <TheText
        variant="h4"
        align="center"
        accessibilityLabel="Você ainda não anequiçou nenhuma receita"
      >
        {message}
      </TheText>
    </View>
  );
};

/**
 * `flexGrow` takes up the free height of the parent, without which there would be nothing to
 * centre in vertically.
 */
const styles = StyleSheet.create({
  column: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 40 },
});
