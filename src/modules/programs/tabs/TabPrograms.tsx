/*
 * Filters the loaded programmes with isShown, lists them as cards and logs both the view of the
 * list and a press on a card. The hooks run before the early returns for loading, error and an
 * empty list, because React needs them in the same order at each render.
 */
import { useEffect, useMemo } from 'react';
import { FlatList } from 'react-native';
import { useInsets } from '@/components/Screen';
import { VornaText } from '@/components/VornaText';
import { logEvent } from '@/services/analytics';
import { useBeneficiaryService } from '@/services/beneficiary';
import { isShown, programsOf } from '../data/benefits';
import type { IndustryProgram, Programs } from '../documents';
import { CardProgram } from './CardProgram';
import { ErrorReturn } from './ErrorReturn';
import { SkeletonCard } from './SkeletonCard';

interface TabProgramsProps {
  data: Programs['WsAcesso_getAllPrograms'] | undefined;
  loading: boolean;
  error: unknown;
  onReload: () => void;
  selectedProgram: (id: IndustryProgram['id']) => void;
  onPress: () => void;
}

/** Lists the programmes. */
export const TabPrograms = ({
  data,
  loading,
  error,
  onReload,
  selectedProgram,
  onPress,
}: TabProgramsProps) => {
  const [{ beneficiary }] = useBeneficiaryService();
  const { bottom } = useInsets();
  const usuario_id = beneficiary.person?.identity;
  // The memo keeps the same array between renders while data is unchanged. Without it, filter
  // would create a new array each time, and the effect below would log a view at each render.
  const listed = useMemo(
    () => programsOf({ WsAcesso_getAllPrograms: data ?? null }).filter(isShown),
    [data],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: the event is logged once for each loaded list
  useEffect(() => {
    // An empty list isn't logged. The total counts what is left after the filter: 3 programmes
    // with 1 hidden give 2.
    if (listed.length === 0) return;
    const total_programas_disponiveis = listed.length;
    logEvent('visualizacao_lista_programas', { usuario_id, total_programas_disponiveis });
  }, [listed]);

  // Hands the id to the parent before onPress, so the choice is already reported when onPress
  // runs.
  const choose = ({ id }: IndustryProgram) => {
    selectedProgram(id);
    logEvent('clique_card_programa', { usuario_id, programa_id: id });
    onPress();
  };

  if (loading) return <SkeletonCard isProgram />;
  if (error) return <ErrorReturn onReload={onReload} />;
  if (listed.length === 0) return <VornaText>Nenhuma busca encontrada</VornaText>;
  return (
    <FlatList
      data={listed}
      keyExtractor={({ id }, position) => id ?? String(position)}
      renderItem={({ item }) => <CardProgram onPress={() => choose(item)} />}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: bottom }}
    />
  );
};
