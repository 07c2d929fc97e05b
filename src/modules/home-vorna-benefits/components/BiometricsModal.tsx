/*
 * Shows a dialog that either leads to the security screen or puts the suggestion off, and logs
 * what the person does. The number of password sign-ins is read from storage on mount and goes
 * along with each event. The parent owns the visibility: both buttons end with onClose.
 */
import ScanFace from 'lucide-react-native/icons/scan-face';
import { useEffect, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/Button';
import { Dialog } from '@/components/Dialog';
import { useAccessibilityFocus } from '@/components/Header';
import { VornaText } from '@/components/VornaText';
import { logEvent } from '@/services/analytics';
import { useNavigation } from '@/services/navigation';
import { getItem } from '@/services/storage';
import { theme } from '@/theme';

const { palette, space } = theme.v2;

const TITLE = 'Experimente a praticidade e segurança';
const TEXT =
  'Entre no app e gerencie seus cartões utilizando autenticação por digitais ou reconhecimento facial';

/** Suggests biometrics to people who sign in by password. Mount it only while it is shown. */
export const BiometricsModal = ({ onClose }: { onClose: () => void }) => {
  const { navigate } = useNavigation();
  const { width, height } = useWindowDimensions();
  // The ref goes to the title and focus runs from the dialog's onShow, when the title is there to
  // receive it.
  const [title, focus] = useAccessibilityFocus();
  const log = useNudgeLog();

  // Each button logs one event before onClose, which may unmount the dialog. The dialog's own
  // onClose is passed on directly and logs nothing here.
  const enable = () => {
    navigate('more', { screen: 'more/security' });
    log('biometric_nudge_click_enable');
    onClose();
  };
  const snooze = () => {
    log('biometric_nudge_snooze');
    onClose();
  };

  // The size follows the window: at 400 by 800 the card is 360 wide and at least 336 high.
  return (
    <Dialog
      isVisible
      onClose={onClose}
      onShow={focus}
      style={[styles.card, { width: width * 0.9, minHeight: height * 0.42 }]}
      backdropStyle={styles.backdrop}
    >
      <View style={styles.content}>
        <ScanFace size={56} strokeWidth={1.5} color={palette.primaryBrand[900]} />
        <VornaText ref={title} kind="title" centred accessibilityHint={TITLE}>
          {TITLE}
        </VornaText>
        <VornaText tone="quiet" centred accessibilityHint={TEXT}>
          {TEXT}
        </VornaText>
        <Button
          label="Habilitar Biometria"
          size="lg"
          fullWidth
          onPress={enable}
          style={styles.first}
        />
        <Button label="Agora não" variant="terciary" onPress={snooze} />
      </View>
    </Dialog>
  );
};

/** Logs the events of the dialog, each with the number of sign-ins by password. */
function useNudgeLog() {
  // A ref, not state: its change draws nothing again, and a log function from an earlier render
  // still reads the latest count. A press before storage has answered sends '0'.
  const count = useRef('0');
  const log = (event: string) => logEvent(event, { password_prompt_count: count.current });

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when it is shown
  useEffect(() => {
    // The view event waits for this read, so that it carries the stored count. A failed read
    // becomes null and is logged as '0', so the event isn't lost.
    getItem('loginWithPassword')
      .catch(() => null)
      .then((stored) => {
        count.current = stored || '0';
        log('biometric_nudge_view');
      });
  }, []);
  return log;
}

const styles = StyleSheet.create({
  card: { maxWidth: undefined, borderRadius: 32 },
  backdrop: { paddingHorizontal: 0, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  content: { alignItems: 'center', gap: space.md, paddingHorizontal: space.lg },
  first: { marginTop: space.xs },
});
