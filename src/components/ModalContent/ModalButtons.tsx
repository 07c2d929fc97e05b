import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '@/components/Button';

/** The buttons below the text of a dialog or sheet, one below the other. */
export const ModalButtons = ({ buttons }: { buttons: ButtonProps[] }) => (
  <View testID="modalContent-containerButtons" style={styles.column}>
    {buttons.map((button, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a fixed list, and labels may repeat
      <Button key={index} {...button} />
    ))}
  </View>
);

const styles = StyleSheet.create({ column: { gap: 16 } });
