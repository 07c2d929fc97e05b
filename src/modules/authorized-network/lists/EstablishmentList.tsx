/*
 * Renders establishments in a FlatList and the details of the pressed row in a bottom sheet. A row
 * hands its id to select, and the sheet's item is looked up from that id on each render. Callers
 * can replace the row, separator and header, and leaving out onRefresh turns pull to refresh off.
 */
import { type ComponentType, type ReactElement, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import { Loading } from '@/components/Loading';
import { PullToRefresh } from '@/components/PullToRefresh';
import { useInsets } from '@/components/Screen';
import type { Establishment } from '@/records/establishment';
import { LocationDetails } from '../details/LocationDetails';
import type { EstablishmentListProps } from './EstablishmentListVorna';
import { ListItem, type ListItemProps } from './ListItem';

/**
 * Adds the old interface's options to the props that both lists share.
 */
interface OldListProps extends EstablishmentListProps {
  Item?: ComponentType<ListItemProps>;
  Separator?: ComponentType;
  header?: ReactElement;
}

/** The old interface's list of establishments. A press on a row opens its details. */
export const EstablishmentList = ({
  establishments,
  cardNumber,
  isLoading,
  onRefresh,
  empty,
  Item = ListItem,
  Separator,
  header,
}: OldListProps) => {
  const { bottom } = useInsets();
  const [selectedId, select] = useState<Establishment['id']>();
  // Looking the row up again keeps the sheet in step with the list: a changed heart shows in the
  // details, and if the establishment leaves the list, selected becomes undefined and the sheet
  // closes.
  const selected = establishments.find(({ id }) => id === selectedId);
  const close = () => select(undefined);

  return (
    <>
      <FlatList
        style={styles.list}
        data={establishments}
        keyExtractor={({ id }, index) => id ?? String(index)}
        renderItem={({ item }) => (
          <Item item={item} handleSelectItem={select} cardNumber={cardNumber} />
        )}
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={header}
        ListEmptyComponent={isLoading ? <Loading /> : empty}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        refreshControl={
          onRefresh && (
            <PullToRefresh
              refreshing={isLoading && establishments.length > 0}
              onRefresh={() => {
                // Closes the details first, so that they don't lie over a list that is being
                // replaced.
                close();
                onRefresh();
              }}
            />
          )
        }
        contentContainerStyle={{ paddingBottom: bottom + 16 }}
      />
      <BottomSheet show={Boolean(selected)} showCloseHeader disablePadding onClose={close}>
        {selected && <LocationDetails item={selected} cardNumber={cardNumber} />}
      </BottomSheet>
    </>
  );
};

const styles = StyleSheet.create({ list: { flex: 1 } });
