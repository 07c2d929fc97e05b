/*
 * Offers two picture buttons, one for holders and one for dependents, and opens the matching
 * not-found screen. Each press logs its own event before navigating. The choice is not stored
 * here; it lives on only in the route that was opened. A notice about the benefit stays below the
 * scrolling part.
 */
import {
  Image,
  type ImageSourcePropType,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { useBackKey } from '@/components/Header';
import { SafeArea, SafeAreaBottom } from '@/components/Screen';
import { TheText } from '@/components/TheText';
import { dependentNotFound, ownerNotFound } from '@/services/analytics';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import dependents from '../../../../assets/images/dependentes.png';
import holder from '../../../../assets/images/titular.png';
import { Alert } from '../invitations/Alert';

/** Asks people whom no company knows whether they are an employee or a dependent. */
export const OwnerOrDependent = () => {
  const { navigate } = useNavigation();
  // The back key does nothing here, nor on the screens that open from here.
  useBackKey(() => undefined);

  return (
    <View style={styles.screen}>
      <SafeArea>
        <ScrollView contentContainerStyle={styles.content}>
          <TheText variant="h4" align="center">
            {'Pra começar,\nme diga quem você é: '}
          </TheText>
          <View style={styles.choices}>
            <Choice
              picture={holder}
              label="Titular"
              onPress={() => {
                // The event goes out before the route changes and isn't awaited, so reporting
                // doesn't delay the next screen.
                ownerNotFound({
                  message: 'Usuário não encontrado na base, clicou que é titular. ',
                });
                navigate('onboarding/owner-cpf-not-found');
              }}
            />
            <Choice
              picture={dependents}
              label="Dependente"
              onPress={() => {
                dependentNotFound({
                  message: 'Usuário não encontrado na base, clicou que é dependente. ',
                });
                navigate('onboarding/dependent-owner-cpf-not-found');
              }}
            />
          </View>
        </ScrollView>
        <SafeAreaBottom minBottom={24} paddingHorizontal={24}>
          <Alert message="Você e seus dependentes já possuem o benefício, esse processo é para usar o app" />
        </SafeAreaBottom>
      </SafeArea>
    </View>
  );
};

/**
 * Props of one picture button. The two buttons differ only in these values, so the layout and the
 * pressed look are kept in one place.
 */
interface ChoiceProps {
  picture: ImageSourcePropType;
  /**
   * Both the visible text and the name that a screen reader speaks.
   */
  label: string;
  onPress: () => void;
}

/**
 * The label sits on the Pressable, so a screen reader meets one button and not a picture and a
 * text apart.
 */
const Choice = ({ picture, label, onPress }: ChoiceProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
    style={({ pressed }) => [styles.choice, pressed && styles.pressed]}
  >
    <Image source={picture} resizeMode="contain" style={styles.picture} />
    <TheText weight="medium" align="center" color="textSecondary">
      {label}
    </TheText>
  </Pressable>
);

const { palette } = theme;

/**
 * `flexGrow` in `content` centres the choices when they fit and still lets them scroll when they
 * don't; a fixed `flex: 1` would tie the content to the height of the view. `flex: 1` in `choice`
 * gives both buttons the same width, whatever their label.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.background.paper },
  content: { flexGrow: 1, justifyContent: 'center', gap: 32, padding: 24 },
  choices: { flexDirection: 'row', gap: 16 },
  choice: {
    flex: 1,
    gap: 8,
    paddingVertical: 16,
    borderWidth: 1,
    borderRadius: theme.roundness,
    borderColor: palette.grey.light,
  },
  pressed: { opacity: 0.72 },
  picture: { width: '100%', height: 120 },
});
