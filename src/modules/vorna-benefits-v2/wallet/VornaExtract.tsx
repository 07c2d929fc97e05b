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
  /** Absent until they are known. */
  userVornaExtract?: readonly AccountStatement[];
  hasFailed: boolean;
  selectedBenefit: ExtractModel;
  onRetry: () => void;
};

/** A balance's entries: of the last days, or for the incentive its movements or its requests. */
export const VornaExtract = ({
  userVornaExtract,
  hasFailed,
  selectedBenefit: model,
  onRetry,
}: Props) => {
  const isIncentiveExtract = model === 'INCENTIVE';
  const filters = isIncentiveExtract ? incentiveFilters : ageFilters;
  const [selected, setSelected] = useState(0);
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
        // biome-ignore lint/suspicious/noArrayIndexKey: entries have no names, and come as one list
        <Item key={position} item={item} model={model} isLast={position === entries.length - 1} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  // They go on to the screen's edge.
  filters: { flexGrow: 0, marginHorizontal: -space.lg },
  chips: { gap: space.xs, paddingHorizontal: space.lg, paddingVertical: space.xxs },
});
