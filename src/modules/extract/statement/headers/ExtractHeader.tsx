/*
 * Turns the statement of a card into a list of limits and hands it to `ExtractHeaderSwipe`, with a
 * skeleton while loading. The company's group and the special limit flag come from services, not
 * from the props, and both go into the calculation.
 */
import { StyleSheet, View } from 'react-native';
import { SkeletonContent } from '@/components/SkeletonContent';
import { StatementHeaderSkeleton } from '@/flows/statement';
import { useBeneficiaryService } from '@/services/beneficiary';
import { balanceFromCycle, type CardStatement, useStatement } from '@/services/statement';
import { theme } from '@/theme';
import { ExtractHeaderSwipe } from './ExtractHeaderSwipe';
import type { HeaderFlags } from './useHeaderFlags';

interface ExtractHeaderProps {
  statement: CardStatement;
  features: HeaderFlags;
  isLoading: boolean;
}

/** The limits of the current cycle side by side. Not shown for a card without limits. */
export const ExtractHeader = ({ statement, features, isLoading }: ExtractHeaderProps) => {
  const [{ company }] = useBeneficiaryService();
  const { hasSpecialLimitPelmaroska } = useStatement();
  const { credit, currentCycle } = statement;
  // Either source is enough: a credit without a cycle is computed with an empty cycle. With
  // neither, the list is empty and the swipe gets no pages.
  const headers =
    credit || currentCycle
      ? balanceFromCycle(currentCycle ?? {}, credit, {
          groupId: company.group?.id,
          hasSpecialLimit: hasSpecialLimitPelmaroska,
        })
      : [];
  return (
    <View style={styles.header}>
      <SkeletonContent isLoading={isLoading} layout={StatementHeaderSkeleton}>
        <ExtractHeaderSwipe headers={headers} features={features} />
      </SkeletonContent>
    </View>
  );
};

const styles = StyleSheet.create({ header: { backgroundColor: theme.palette.primary.main } });
