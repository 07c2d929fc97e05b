import Check from 'lucide-react-native/icons/check';
import { IconTile } from '@/components/icons';
import { OutcomePage } from '@/components/OutcomePage';
import { HOME_VORNA_BENEFITS_SCREEN, PROGRAMS_SCREEN } from '@/routes';
import { useNavigation, useRoute } from '@/services/navigation';
import { theme } from '@/theme';

export const SuccessActivation = () => {
  const { reset, returnTo } = useNavigation();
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
      onPress={() => reset({ index: 0, routes: [{ name: PROGRAMS_SCREEN.PROGRAMS }] })}
      alternatives={[
        {
          label: 'Ver depois',
          variant: 'secondary',
          onPress: () =>
            returnTo('home-vorna-benefits', {
              screen: HOME_VORNA_BENEFITS_SCREEN.HOME_VORNA_BENEFITS_MAIN,
            }),
        },
      ]}
    />
  );
};

const { supportSucess } = theme.v2.palette;
