import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { theme } from '@/theme';
import { TabMessage } from './TabMessage';

/** Shown in place of a list that could not be loaded. */
export const ErrorReturn = ({ onReload }: { onReload: () => void }) => (
  <TabMessage
    icon={<TriangleAlert size={56} strokeWidth={1.5} color={theme.v2.palette.neutral[700]} />}
    title="Ops, algo deu errado!"
    text={'Isso pode ser temporário.\n Confirme se está conectado à internet\n e tente novamente.'}
    action={{ label: 'Recarregar página', onPress: onReload }}
  />
);
