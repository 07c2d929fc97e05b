/*
 * Fills the screen with a notice that the feature is still to come, whose single button always
 * leads somewhere.
 */
import { useNavigation } from '@react-navigation/native';
import Hourglass from 'lucide-react-native/icons/hourglass';
import { IconTile } from '@/components/icons';
import { OutcomePage } from '@/components/OutcomePage';
import { theme } from '@/theme';

const { primaryVorna } = theme.v2.palette;

/** Says that a feature is not available yet, with a button to go back. */
export const UnavailableScreen = () => {
  const navigation = useNavigation();
  // A screen opened by a link may have nothing before it. Going back would then do nothing, so the
  // welcome screen is opened instead.
  const leave = () =>
    navigation.canGoBack()
      ? navigation.goBack()
      : navigation.navigate('onboarding', { screen: 'onboarding/welcome' });

  return (
    <OutcomePage
      icon={
        <IconTile>
          <Hourglass size={64} strokeWidth={1.5} color={primaryVorna.key} />
        </IconTile>
      }
      title="Em breve por aqui"
      text="Esta função ainda não está disponível no aplicativo."
      buttonLabel="Voltar"
      onPress={leave}
    />
  );
};
