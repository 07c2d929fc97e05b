/*
 * Shows a sheet with one row for each entry of a fixed list, an icon beside its label. Both props
 * are optional: without them the sheet stays hidden and closing has no effect. The title sits in
 * SheetTop, next to the cross.
 */
import Camera from 'lucide-react-native/icons/camera';
import ImageIcon from 'lucide-react-native/icons/image';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { Pressable, StyleSheet } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';
import { SheetBody } from './SheetBody';
import { SheetTop } from './SheetTop';

interface ChangePictureProps {
  isVisible?: boolean;
  setIsVisible?: (isVisible: boolean) => void;
}

/** The options for the profile's picture. They do nothing yet. */
export const ChangePicture = ({ isVisible = false, setIsVisible }: ChangePictureProps) => {
  // The cross and the sheet itself share this function.
  const close = () => setIsVisible?.(false);
  return (
    <BottomSheet
      show={isVisible}
      onClose={close}
      testID="componentProfileBottomSheetsChangePicture"
    >
      <SheetBody>
        <SheetTop onClose={close}>
          <TheText variant="h4">Foto de perfil</TheText>
        </SheetTop>
        {options.map(({ label, Icon }) => (
          <Pressable key={label} accessibilityRole="button" style={styles.option}>
            <Icon size={24} color={theme.palette.primary.main} />
            <TheText>{label}</TheText>
          </Pressable>
        ))}
      </SheetBody>
    </BottomSheet>
  );
};

/**
 * Declared below the component, which works because it is read only at render. Labels serve as
 * keys, so they must differ.
 */
const options = [
  { label: 'Galeria', Icon: ImageIcon },
  { label: 'Câmera', Icon: Camera },
  { label: 'Remover foto', Icon: Trash2 },
];

/**
 * A row is at least 48 high, the same size SheetTop reaches for its cross: 14 + 2 × 17.
 */
const styles = StyleSheet.create({
  option: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 48 },
});
