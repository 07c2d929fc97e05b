/*
 * Draws one file of the form in one of three states: attached, uploading or empty. It keeps no
 * state of its own, because `url` and `isUploading` decide what is shown and each press goes to a
 * callback. The purchase form uses it twice, for the prescription and for the invoice.
 */
import FileText from 'lucide-react-native/icons/file-text';
import Search from 'lucide-react-native/icons/search';
import Trash from 'lucide-react-native/icons/trash-2';
import Upload from 'lucide-react-native/icons/upload';
import { Pressable, StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import { IncentivePurchaseDataSkeleton } from './IncentivePurchaseDataSkeleton';

type FileSlotProps = {
  /** The address of the uploaded file. Empty if there is none. */
  url: string;
  /**
   * Matters only while `url` is empty.
   */
  isUploading: boolean;
  /** The name of the document, for example "receita médica". */
  name: string;
  /**
   * The line shown beside the icon once the file is there, for example "Receita anexada".
   */
  attached: string;
  /**
   * Called from the empty state only, so a file has to be deleted before another can be chosen.
   */
  onPick: () => void;
  onShow: () => void;
  /**
   * Reports the press and nothing more. The form asks for confirmation before it removes the file.
   */
  onDelete: () => void;
};

/** A field for one file: to choose it, to see that it is being uploaded, and then to view or delete it. */
export const FileSlot = ({
  url,
  isUploading,
  name,
  attached,
  onPick,
  onShow,
  onDelete,
}: FileSlotProps) => {
  // An address wins over a running upload, so this check has to come first.
  if (url) {
    return (
      <View style={[styles.slot, styles.attached]}>
        <FileText size={24} color={supportSucess[600]} />
        <VornaText style={styles.text}>{attached}</VornaText>
        <SlotButton Icon={Search} label={`Ver ${name}`} onPress={onShow} />
        <SlotButton Icon={Trash} label={`Excluir ${name}`} onPress={onDelete} />
      </View>
    );
  }
  // The placeholder has nothing to press, so no second file can be picked here during an upload.
  if (isUploading) return <IncentivePurchaseDataSkeleton />;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPick}
      style={({ pressed }) => [styles.slot, styles.empty, pressed && styles.pressed]}
    >
      <Upload size={24} color={primaryVorna.key} />
      <View style={styles.text}>
        <VornaText kind="secondary">Clique aqui para anexar o arquivo da {name}</VornaText>
        <VornaText kind="caption" tone="hint">
          max. 5MB
        </VornaText>
      </View>
    </Pressable>
  );
};

/**
 * The button shows just an icon, so `label` is the only name a screen reader can give it. `typeof
 * Search` admits the other icons of the library as well.
 */
type SlotButtonProps = { Icon: typeof Search; label: string; onPress: () => void };

const SlotButton = ({ Icon, label, onPress }: SlotButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Icon size={24} color={neutral[900]} />
  </Pressable>
);

const { neutral, primaryVorna, supportSucess } = theme.v2.palette;
const { space, border } = theme.v2;

/**
 * The minimum height of 82 equals the height of the upload placeholder, so the form doesn't jump
 * when the state changes. `attached` follows `slot` in the style array and so replaces its gap and
 * right padding. The smaller padding makes up for the blank of 12 that a button of 48 leaves
 * around its icon of 24.
 */
const styles = StyleSheet.create({
  slot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    minHeight: 82,
    paddingVertical: space.sm,
    paddingHorizontal: space.md,
    borderWidth: border.width.hairline,
    borderRadius: border.radius.md,
  },
  empty: { borderStyle: 'dashed', borderColor: neutral[400] },
  attached: {
    paddingRight: space.xxs,
    gap: space.xs,
    borderColor: supportSucess[500],
    backgroundColor: supportSucess[0],
  },
  text: { flex: 1 },
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.72 },
});
