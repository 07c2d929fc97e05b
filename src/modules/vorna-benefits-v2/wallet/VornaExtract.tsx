/*
 * Shows a balance's entries under a row of filter chips, or a skeleton or failure block while
 * there are no entries to show. The model decides the set of filters, the chip colours and the row
 * component. Filtering happens on the entries already loaded, so choosing a chip asks for nothing
 * new.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Chip } from '@/components/Chip';
import { FailedBlock } from '@/components/Notice';
import { CardSkeleton } from '@/components/Skeleton';
import { TransactionEmpty } from '@/components/TransactionEmpty';
import type { AccountStatement } from '@/records/wallet';
import type { ExtractModel } from '@/services/benefits';
import { theme } from '@/theme';
import { quietTone, screenStyleConfig } from '../screenStyleConfig';
import { IncentiveExtractItem } from './IncentiveExtractItem';
import { ageFilters, incentiveFilters } from './statementFilters';
import { VornaExtractItem } from './VornaExtractItem';

const { space } = theme.v2;

type Props = {
  /** Undefined until the entries are known. */
  userVornaExtract?: readonly AccountStatement[];
  /**
   * Matters only while the entries are undefined. Once there are entries, they stay visible after
   * a failed load, and WalletBenefit puts its own notice above them.
   */
  hasFailed: boolean;
  selectedBenefit: ExtractModel;
  onRetry: () => void;
};

/** The entries of a balance. For the health incentive, either its movements or its requests. */
export const VornaExtract = ({
  userVornaExtract,
  hasFailed,
  selectedBenefit: model,
  onRetry,
}: Props) => {
  const isIncentiveExtract = model === 'INCENTIVE';
  const filters = isIncentiveExtract ? incentiveFilters : ageFilters;
  // The position in `filters`, so the first chip is selected at the start: '7 dias', or 'Extrato'
  // for the incentive.
  const [selected, setSelected] = useState(0);
  // An empty list is truthy and goes past this check. It gets the chips and the empty state, not
  // the skeleton.
  if (!userVornaExtract) {
    return hasFailed ? (
      <FailedBlock tone={quietTone(model)} onRetry={onRetry}>
        Não foi possível carregar suas transações.
      </FailedBlock>
    ) : (
      <CardSkeleton height={80} />
    );
  }

  const entries = userVornaExtract.filter((entry) => filters[selected]?.passes(entry));
  const { extractFilterBgColor: ground, extractFilterTextColor: text } = screenStyleConfig[model];
  // Both components accept the same props, so the list below needs no branch for each entry.
  const Item = isIncentiveExtract ? IncentiveExtractItem : VornaExtractItem;
  return (
    <View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.filters}
        contentContainerStyle={styles.chips}
      >
        {filters.map(({ label }, position) => (
          <Chip
            key={label}
            label={label}
            isSelected={position === selected}
            selectedColors={{ ground, text }}
            onPress={() => setSelected(position)}
          />
        ))}
      </ScrollView>
      {entries.length === 0 && <TransactionEmpty tone={quietTone(model)} />}
      {entries.map((item, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: entries have no ids, and the whole list changes at once
        <Item key={position} item={item} model={model} isLast={position === entries.length - 1} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  // Removes the page's margin, so that the filters reach the edge of the screen.
  filters: { flexGrow: 0, marginHorizontal: -space.lg },
  chips: { gap: space.xs, paddingHorizontal: space.lg, paddingVertical: space.xxs },
});
