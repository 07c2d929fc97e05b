import type { LucideIcon } from 'lucide-react-native';
import Camera from 'lucide-react-native/icons/camera';
import Glasses from 'lucide-react-native/icons/glasses';
import LampDesk from 'lucide-react-native/icons/lamp-desk';
import Smile from 'lucide-react-native/icons/smile';
import Target from 'lucide-react-native/icons/target';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { BusyButton } from '@/components/BusyButton';
import { Header } from '@/components/Header';
import { IconTile } from '@/components/icons';
import { SafeArea, SafeAreaBottom } from '@/components/Screen';
import { CONNECTION_ERROR } from '@/services/connectivity';
import { theme } from '@/theme';

interface LivenessTutorialProps {
  onStart: () => void;
  loading: boolean;
  /** The last press did not get through. */
  hasFailed: boolean;
  onClose: () => void;
}

/** How to take a good picture of one's face. */
export const LivenessTutorial = ({
  onStart,
  loading,
  hasFailed,
  onClose,
}: LivenessTutorialProps) => (
  <SafeArea>
    <Header
      onPressBack={onClose}
      showBorderBottom={false}
      backButtonAccessibilityLabel="Voltar"
      backButtonAccessibilityHint="Botão de voltar para tela anterior."
    />
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.introduction}>
        <IconTile color={palette.primaryVorna[50]}>
          <Camera size={64} strokeWidth={1.5} color={palette.primaryVorna.key} />
        </IconTile>
        <Text accessibilityRole="header" accessibilityLabel="Validação Facial" style={styles.title}>
          Validação facial
        </Text>
        <Text accessibilityLabel={SMILE} style={styles.subtitle}>
          {SMILE}
        </Text>
        <Text accessibilityLabel={FOLLOW} style={styles.text}>
          {FOLLOW}
        </Text>
      </View>
      <View style={styles.steps}>
        {steps.map(([Icon, text]) => (
          <View key={text} style={styles.step}>
            <IconTile size={48} radius={16} color={palette.primaryVorna[0]}>
              <Icon size={24} color={palette.primaryVorna.key} />
            </IconTile>
            <Text accessibilityLabel={text} style={[styles.text, styles.stepText]}>
              {text}
            </Text>
          </View>
        ))}
      </View>
    </ScrollView>
    <SafeAreaBottom minBottom={24} paddingHorizontal={24} style={styles.action}>
      {hasFailed && (
        <Text accessibilityRole="alert" style={styles.failure}>
          {CONNECTION_ERROR}
        </Text>
      )}
      <BusyButton
        label="Iniciar validação"
        busyLabel="Aguarde..."
        size="lg"
        fullWidth
        isBusy={loading}
        onPress={onStart}
      />
    </SafeAreaBottom>
  </SafeArea>
);

const SMILE = 'Sorria e capriche na foto!';
const FOLLOW =
  'Agora siga os passos abaixo e tire uma foto do seu rosto para confirmarmos sua identidade.';

const steps: [LucideIcon, string][] = [
  [Smile, 'Tire uma foto do seu rosto. Não é necessário segurar nenhum documento'],
  [LampDesk, 'Procure um lugar iluminado e cuidado com reflexos.'],
  [Glasses, 'Retire os óculos, bonés e chapéus.'],
  [Target, 'Posicione o seu rosto na moldura e sorria. A foto é tirada automaticamente.'],
];

const { palette, font } = theme.v2;

const styles = StyleSheet.create({
  content: { paddingHorizontal: 24, paddingBottom: 8 },
  introduction: { alignItems: 'center', gap: 8 },
  title: {
    marginTop: 16,
    fontFamily: font.family.ubuntu.bold,
    fontSize: font.size.title3,
    lineHeight: 30,
    color: palette.neutral[950],
    textAlign: 'center',
  },
  subtitle: {
    fontFamily: font.family.medium,
    fontSize: font.size.title4,
    lineHeight: 26,
    color: palette.neutral[950],
    textAlign: 'center',
  },
  text: {
    fontFamily: font.family.regular,
    fontSize: font.size.body,
    lineHeight: 24,
    color: palette.neutral[700],
    textAlign: 'center',
  },
  steps: { marginTop: 24, gap: 16 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  stepText: { flex: 1, textAlign: 'left' },
  action: { paddingTop: 16, gap: 16 },
  failure: {
    fontFamily: font.family.regular,
    fontSize: font.size.bodySm,
    lineHeight: 20,
    color: palette.supportDanger[600],
    textAlign: 'center',
  },
});
