/*
 * Draws a dialog that names the member and tells what the change will do, in one wording for
 * granting and another for removing. It keeps no state: each way of closing calls `onCancel`, the
 * main button calls `onConfirm`, and the caller decides when `visible` ends. During `loading` the
 * two lower buttons are disabled, but the cross and the dialog's own closing still call
 * `onCancel`, so the caller has to ignore that call while a change is running.
 */
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import X from 'lucide-react-native/icons/x';
import { Pressable, StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Dialog } from '@/components/Dialog';
import { IconTile } from '@/components/icons';
import { VornaText } from '@/components/VornaText';
import type { FamilyCard } from '@/records/card';
import { theme } from '@/theme';

const { palette, space } = theme.v2;

interface PermissionModalProps {
  visible: boolean;
  /**
   * Undefined while no change is waiting, which is why the name below needs a last fallback.
   */
  member?: FamilyCard;
  onCancel: () => void;
  onConfirm: () => void;
  loading: boolean;
  nextAdminValue?: boolean;
}

/** Asks the holder to confirm before a member gets or loses the right to see the family's cards. */
export const PermissionModal = ({
  visible,
  member,
  onCancel,
  onConfirm,
  loading,
  nextAdminValue,
}: PermissionModalProps) => {
  // Only an explicit false means removal. Undefined, the value while nothing is asked, selects the
  // wording for granting.
  const isGranting = nextAdminValue !== false;
  // `||` also skips empty strings: a card name of '' leads to the member's name, and if that is
  // empty too, to 'membro'. It is an element and not a string, so that the name stays emphasised
  // inside either sentence.
  const name = <VornaText kind="strong">{member?.cardName || member?.name || 'membro'}</VornaText>;
  const confirmLabel = isGranting ? 'Tornar admin' : 'Remover Admin';

  return (
    <Dialog isVisible={visible} onClose={onCancel}>
      <View style={styles.content}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Fechar"
          hitSlop={12}
          onPress={onCancel}
          style={({ pressed }) => [styles.close, pressed && styles.pressed]}
        >
          <X size={24} color={palette.neutral[900]} />
        </Pressable>
        <IconTile size={64} color={palette.supportWarning[0]}>
          <TriangleAlert size={32} color={palette.supportWarning[600]} />
        </IconTile>
        <VornaText kind="section" centred>
          Alterar permissão de acesso?
        </VornaText>
        {isGranting ? (
          <>
            <VornaText tone="quiet" centred>
              Ao tornar {name} um admin, vocês terão a mesma visão sobre os números de cartões do
              grupo familiar.
            </VornaText>
            <VornaText tone="quiet" centred>
              Deseja confirmar essa permissão?
            </VornaText>
          </>
        ) : (
          <VornaText tone="quiet" centred>
            Ao remover a permissão de admin de {name}, o acesso aos números dos cartões do grupo
            familiar será removido.
          </VornaText>
        )}
        <View style={styles.buttons}>
          <Button
            label="Cancelar"
            variant="secondary"
            style={styles.button}
            disabled={loading}
            onPress={onCancel}
          />
          <Button
            label={loading ? 'Carregando...' : confirmLabel}
            style={styles.button}
            disabled={loading}
            onPress={onConfirm}
          />
        </View>
      </View>
    </Dialog>
  );
};

/**
 * Each button starts from a width of 120 and grows to fill the row. If the row is narrower than
 * 240 plus the gap, `flexWrap` puts the second button below the first. The negative margin under
 * the cross takes back the `gap` of the content, so the icon moves up to it.
 */
const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: space.md,
    paddingHorizontal: space.lg,
  },
  close: { alignSelf: 'flex-end', marginBottom: -space.md },
  pressed: { opacity: 0.72 },
  buttons: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: space.xs,
    marginTop: space.xs,
  },
  button: { flexGrow: 1, flexBasis: 120, paddingHorizontal: space.xs },
});
