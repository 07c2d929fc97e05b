/*
 * Lays out the advice for the photo as an introduction and a list of steps, with the start button
 * in the footer. It keeps no state: useLivenessCheck supplies the busy flag and the failure text,
 * and gets the presses back. A failed attempt leaves this screen in place, so the person can press
 * the same button again.
 */
import type { LucideIcon } from 'lucide-react-native';
import Camera from 'lucide-react-native/icons/camera';
import Glasses from 'lucide-react-native/icons/glasses';
import LampDesk from 'lucide-react-native/icons/lamp-desk';
import Smile from 'lucide-react-native/icons/smile';
import Target from 'lucide-react-native/icons/target';
import { StyleSheet, View } from 'react-native';
import { BusyButton } from '@/components/BusyButton';
import { IconTile } from '@/components/icons';
import { LiveMessage } from '@/components/LiveMessage';
import { Page } from '@/components/Page';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

interface LivenessTutorialProps {
  /**
   * Clears the previous failure before it tries again, so an old message disappears with the
   * press.
   */
  onStart: () => void;
  /**
   * True while the session is being created; it puts the button into its busy state.
   */
  loading: boolean;
  /** Why the last attempt to start has failed. */
  failure?: string;
  /**
   * Ends the check as CANCELLED, even while a session is still being created.
   */
  onClose: () => void;
}

/** Explains how to take a good picture of the face. */
export const LivenessTutorial = ({ onStart, loading, failure, onClose }: LivenessTutorialProps) => (
  <Page
    header={{
      onPressBack: onClose,
      backButtonAccessibilityHint: 'Botão de voltar para tela anterior.',
    }}
    contentStyle={styles.content}
    footer={
      <>
        {failure && (
          <LiveMessage spoken={failure}>
            <VornaText kind="secondary" tone="failure" centred>
              {failure}
            </VornaText>
          </LiveMessage>
        )}
        <BusyButton
          label="Iniciar validação"
          busyLabel="Aguarde..."
          size="lg"
          fullWidth
          isBusy={loading}
          onPress={onStart}
        />
      </>
    }
  >
    <View style={styles.introduction}>
      <View style={styles.picture}>
        <IconTile>
          <Camera size={64} strokeWidth={1.5} color={palette.primaryVorna.key} />
        </IconTile>
      </View>
      <VornaText kind="title" centred accessibilityLabel="Validação Facial">
        Validação facial
      </VornaText>
      <VornaText kind="section" accessibilityRole="text" centred accessibilityLabel={SMILE}>
        {SMILE}
      </VornaText>
      <VornaText tone="quiet" centred accessibilityLabel={FOLLOW}>
        {FOLLOW}
      </VornaText>
    </View>
    {steps.map(([Icon, text]) => (
      <View key={text} style={styles.step}>
        <IconTile size={48} radius={16} color={palette.primaryVorna[0]}>
          <Icon size={24} color={palette.primaryVorna.key} />
        </IconTile>
        <VornaText tone="quiet" accessibilityLabel={text} style={styles.stepText}>
          {text}
        </VornaText>
      </View>
    ))}
  </Page>
);

/**
 * These constants stand below the component that uses them. That works because it reads them only
 * when it renders, after the whole module has run.
 */
const SMILE = 'Sorria e capriche na foto!';
/**
 * Serves as both the visible text and the label, so the two can't drift apart.
 */
const FOLLOW =
  'Agora siga os passos abaixo e tire uma foto do seu rosto para confirmarmos sua identidade.';

/**
 * Shown in this order. The text is also the React key, so no two steps may have the same one.
 */
const steps: [LucideIcon, string][] = [
  [Smile, 'Tire uma foto do seu rosto. Não é necessário segurar nenhum documento'],
  [LampDesk, 'Procure um lugar iluminado e cuidado com reflexos.'],
  [Glasses, 'Retire os óculos, bonés e chapéus.'],
  [Target, 'Posicione o seu rosto na moldura e sorria. A foto é tirada automaticamente.'],
];

const { palette } = theme.v2;

/**
 * stepText takes the width left beside the 48-point tile, so that a long step wraps within the
 * row.
 */
const styles = StyleSheet.create({
  content: { gap: 16 },
  introduction: { alignItems: 'center', gap: 8, marginBottom: 8 },
  picture: { marginBottom: 8 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  stepText: { flex: 1 },
});
