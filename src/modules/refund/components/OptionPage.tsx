import { StyleSheet, View } from 'react-native';
import { LoadFailure } from '@/components/LoadFailure';
import { Loading } from '@/components/Loading';
import { PageTitle } from '@/components/PageTitle';
import { Screen } from '@/components/Screen';
import { type Option, OptionList, type OptionListProps } from './OptionList';

interface OptionPageProps<Item extends Option> extends Omit<OptionListProps<Item>, 'data'> {
  title: string;
  /** Undefined if the options could not be loaded. */
  items: readonly Item[] | undefined;
  isLoading: boolean;
}

/** A screen on which the user chooses an option. While the list loads, it shows only a spinner. */
export const OptionPage = <Item extends Option>({
  title,
  items,
  isLoading,
  onRefresh,
  ...list
}: OptionPageProps<Item>) => {
  if (isLoading) {
    return <Loading centered />;
  }
  return (
    <Screen fullScreen>
      <View style={styles.margin}>
        <PageTitle back safeArea accessibilityLabel="Voltar" label={title} />
      </View>
      {items ? (
        items.length > 0 && <OptionList {...list} data={items} onRefresh={onRefresh} />
      ) : (
        <LoadFailure text="Não foi possível carregar a lista" onRetry={onRefresh} />
      )}
    </Screen>
  );
};

const styles = StyleSheet.create({
  margin: { paddingHorizontal: 24 },
});
