/*
 * Draws a dialog whose visibility belongs to the caller: it holds no state of its own and reports
 * a wish to close through `setIsVisible(false)`. The dialog's own closing, "Cancelar" and the
 * button for the settings all go through the same `close`. Nothing here reads the permission, so
 * the dialog doesn't learn what the user changed in the settings.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Dialog } from '@/components/Dialog';
import { IconTile } from '@/components/icons';
import { VornaText } from '@/components/VornaText';
import { linking } from '@/platform/linking';
import { theme } from '@/theme';

const { palette, space } = theme.v2;

interface ModalPermissionProps {
  isVisible: boolean;
  setIsVisible: (isVisible: boolean) => void;
}

/** Explains how to allow the position in the phone's settings after a refusal. */
export const ModalPermission = ({ isVisible, setIsVisible }: ModalPermissionProps) => {
  const close = () => setIsVisible(false);
  return (
    <Dialog isVisible={isVisible} onClose={close}>
      <View style={styles.content}>
        <IconTile size={56}>
          <MapPin size={28} color={palette.primaryVorna.key} />
        </IconTile>
        <VornaText kind="title" centred>
          Deseja ativar a localização?
        </VornaText>
        <VornaText tone="quiet" centred>
          Você pode ativar o acesso a localização nas configurações do aparelho.
        </VornaText>
        <View style={styles.buttons}>
          <Button
            label="Ir para configurações"
            size="lg"
            fullWidth
            onPress={() => {
              // The result isn't awaited, so the dialog closes right away and isn't still open
              // when the user comes back from the settings.
              linking.openSettings();
              close();
            }}
          />
          <Button variant="terciary" label="Cancelar" fullWidth onPress={close} />
        </View>
      </View>
    </Dialog>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: space.md, paddingHorizontal: space.lg },
  buttons: { width: '100%', gap: space.xs, marginTop: space.xs },
});
