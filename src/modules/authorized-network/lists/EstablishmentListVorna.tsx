/*
 * Renders establishments in a FlatList and passes the pressed one to a details sheet. The
 * component stores the selected id alone and takes the data from the current establishments. What
 * stands in for rows depends on loading: a skeleton while the list is empty and loading, the
 * caller's empty element once loading ends. Pull to refresh exists if the caller gives onRefresh.
 */
import { type ReactElement, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { PullToRefresh } from '@/components/PullToRefresh';
import { useInsets } from '@/components/Screen';
import { RowSkeleton } from '@/components/Skeleton';
import type { Establishment } from '@/records/establishment';
import { theme } from '@/theme';
import { DetailsSheet } from '../details/DetailsSheet';
import { ListItemVorna } from './ListItemVorna';

const { palette, border, space } = theme.v2;

export interface EstablishmentListProps {
  establishments: readonly Establishment[];
  cardNumber?: string | null;
  isLoading: boolean;
  onRefresh?: () => void;
  /** Shown in place of an empty list. */
  empty: ReactElement;
}

/** The new interface's list of establishments. A press on a row opens its details. */
export const EstablishmentListVorna = ({
  establishments,
  cardNumber,
  isLoading,
  onRefresh,
  empty,
}: EstablishmentListProps) => {
  const { bottom } = useInsets();
  const [selectedId, select] = useState<Establishment['id']>();
  // Found anew on each render, so the sheet gets the current heart. An establishment that is
  // removed from the list gives undefined, which leaves the sheet without an item.
  const selected = establishments.find(({ id }) => id === selectedId);
  const close = () => select(undefined);
  // Keeps the two loading signs apart. Loading with 0 rows shows the skeleton and no refresh
  // spinner; loading with 5 rows shows the spinner above them. A reload of an empty list counts as
  // a first load, too.
  const isFirstLoad = isLoading && establishments.length === 0;

  return (
    <>
      <FlatList
        data={establishments}
        keyExtractor={({ id }, index) => id ?? String(index)}
        renderItem={({ item }) => (
          <ListItemVorna item={item} handleSelectItem={select} cardNumber={cardNumber} />
        )}
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={
          isFirstLoad ? (
            <View style={styles.skeleton}>
              <RowSkeleton rows={6} />
            </View>
          ) : (
            empty
          )
        }
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        refreshControl={
          onRefresh && (
            <PullToRefresh
              refreshing={isLoading && !isFirstLoad}
              onRefresh={() => {
                // Clears the selection before the reload, so the details don't reopen or change
                // with the new rows.
                close();
                onRefresh();
              }}
              color={palette.primaryVorna.key}
            />
          )
        }
        contentContainerStyle={{ flexGrow: 1, paddingBottom: bottom + space.md }}
      />
      <DetailsSheet showCloseIcon item={selected} cardNumber={cardNumber} onClose={close} />
    </>
  );
};

/**
 * Stays outside the list component, so that its type is the same on each render and separators
 * aren't remounted.
 */
const Separator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  separator: {
    height: border.width.hairline,
    marginHorizontal: space.lg,
    backgroundColor: palette.neutral[300],
  },
  skeleton: { paddingHorizontal: space.lg },
});
