/*
 * Shows the confirmation after a registration, with the programme's name from the route's
 * parameters. One button resets the navigation to the list of programmes, the other returns to the
 * home's benefits.
 */
import Check from 'lucide-react-native/icons/check';
import { IconTile } from '@/components/icons';
import { OutcomePage } from '@/components/OutcomePage';
import { useNavigation, useRoute } from '@/services/navigation';
import { theme } from '@/theme';

export const SuccessActivation = () => {
  const { reset, returnTo } = useNavigation();
  // The parameters can be absent. The title then ends after "em", without a name, instead of
  // showing "undefined".
  const { params } = useRoute<'programs/success-activation'>();
  return (
    <OutcomePage
      icon={
        <IconTile color={supportSucess[0]}>
          <Check size={64} strokeWidth={1.5} color={supportSucess[600]} />
        </IconTile>
      }
      title={`Você foi cadastrado em ${params?.programName ?? ''}`}
      titleStyle={{ width: '70%' }}
      text="Você pode visualizar todos os seus descontos ativos na aba benefícios ativos. Confira outros benefícios clicando aqui."
      buttonLabel="Visualizar benefícios"
      onPress={() => reset({ index: 0, routes: [{ name: 'programs/index' }] })}
      alternatives={[
        {
          label: 'Ver depois',
          variant: 'secondary',
          // Unlike the main button, which passes one route as the whole new state, this one names
          // a screen to return to.
          onPress: () =>
            returnTo('home-vorna-benefits', {
              screen: 'home-vorna-benefits/main',
            }),
        },
      ]}
    />
  );
};

const { supportSucess } = theme.v2.palette;
