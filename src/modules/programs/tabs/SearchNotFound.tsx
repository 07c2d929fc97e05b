import Search from 'lucide-react-native/icons/search';
import { theme } from '@/theme';
import { TabMessage } from './TabMessage';

/** Shown if the search has found no product, or if no programme was chosen yet. */
export const SearchNotFound = ({ isSearch = false }: { isSearch?: boolean }) => (
  <TabMessage
    icon={<Search size={32} color={theme.v2.palette.neutral[700]} />}
    title="Faça a busca dos seus medicamentos pelo nome"
    text={isSearch ? 'Nenhuma busca encontrada' : 'Selecione um programa na aba "Programas"'}
  />
);
