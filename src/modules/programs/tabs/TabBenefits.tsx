/*
 * Chooses one of four views for the benefits: placeholder, error, empty message or list. The
 * parent owns the data and the reload, and this component keeps no state of its own.
 */
import { FlatList } from 'react-native';
import { ReceiptDiscount } from '@/components/icons';
import { useInsets } from '@/components/Screen';
import { theme } from '@/theme';
import type { ActiveBenefit } from '../data/benefits';
import { CardBenefits } from './CardBenefits';
import { ErrorReturn } from './ErrorReturn';
import { SkeletonCard } from './SkeletonCard';
import { TabMessage } from './TabMessage';

interface TabBenefitsProps {
  data: readonly ActiveBenefit[];
  loading: boolean;
  error: unknown;
  onReload: () => void;
}

/** Lists the products in which the person is registered. */
export const TabBenefits = ({ data, loading, error, onReload }: TabBenefitsProps) => {
  const { bottom } = useInsets();
  // The order matters. Loading comes first, so an error that is still set doesn't hide the
  // placeholder during a reload, and the error comes before the length check, so a failed load
  // with no data isn't reported as having no benefits.
  if (loading) return <SkeletonCard />;
  if (error) return <ErrorReturn onReload={onReload} />;
  if (data.length === 0) {
    return (
      <TabMessage
        icon={<ReceiptDiscount size={32} color={theme.v2.palette.neutral[950]} />}
        title="Você ainda não tem nenhum benefício ativo"
        text="Nenhuma busca encontrada"
      />
    );
  }
  return (
    <FlatList
      data={data}
      keyExtractor={(_, position) => String(position)}
      renderItem={({ item }) => <CardBenefits data={item} />}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: bottom + theme.v2.space.xl }}
    />
  );
};
