/*
 * Puts the search screen together: header, changing content and three sheets. One call of
 * `useMedicationSearch` holds the state for all of them, and each part gets its own slice by
 * spread. `Content` picks a single view from that state, while the sheets sit beside it and stay
 * mounted when the view changes.
 */
import { StyleSheet, View } from 'react-native';
import { LoadFailure } from '@/components/LoadFailure';
import { LoadingLottie } from '@/components/LoadingLottie';
import { SafeArea } from '@/components/Screen';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { SEARCH_FAILED } from '../../failure';
import { NeedsCard } from '../../product/classic/NeedsCard';
import { ProductSheet } from '../../product/classic/ProductSheet';
import { CameraPermissionBottomSheet, cameraRefused } from '../CameraPermissionBottomSheet';
import { useLeaveSearch } from '../useLeaveSearch';
import { useMedicationSearch } from '../useMedicationSearch';
import { AutoComplete } from './AutoComplete';
import { MedicationHeader } from './MedicationHeader';
import { MedicationList } from './MedicationList';
import { PreferredListSheet } from './PreferredListSheet';
import { RecentSearched } from './RecentSearched';

/** Searches for medicines by name or bar code, in the old interface. Refunds also use it to add products. */
export const MedicationsSearch = () => {
  const { goBack } = useNavigation();
  const search = useMedicationSearch();
  // The back arrow goes through this wrapper around `goBack` and not to `goBack` itself.
  const leave = useLeaveSearch(goBack);
  return (
    <View style={styles.screen}>
      <SafeArea>
        <MedicationHeader {...search.field} onBack={leave} />
        <View style={styles.content}>
          <Content {...search} />
        </View>
        <ProductSheet {...search.product} />
        <PreferredListSheet {...search.preferredList} />
        <CameraPermissionBottomSheet {...cameraRefused} {...search.cameraSheet} />
      </SafeArea>
    </View>
  );
};

/**
 * The order of the checks decides what is seen when several conditions hold at once: recent
 * searches, suggestions, loading, results, then failure.
 */
const Content = ({
  view,
  showsRecent,
  typed,
  chooseName,
  products,
  isLoading,
  hasFailed,
  needsCard,
  refresh,
  product,
  preferredList,
}: ReturnType<typeof useMedicationSearch>) => {
  const loading = <LoadingLottie animationType="medicationSearch" label="Carregando" useDots />;
  // Comes before the general loading check, so the recent names stay visible while a search runs
  // and the animation appears after them.
  if (showsRecent) {
    return (
      <>
        <RecentSearched searchTerm={chooseName} />
        {isLoading && loading}
      </>
    );
  }
  // Also ahead of the loading check, since `AutoComplete` has a loading state of its own.
  if (view === 'suggestions') {
    return <AutoComplete search={typed} setAutoCompleteTerm={chooseName} />;
  }
  if (isLoading) return loading;
  // An empty array is truthy, so a search without matches still opens the list, which then shows
  // its empty state. Results also win over `hasFailed`: a failure is shown only when there are no
  // products to show.
  if (products) {
    return (
      <MedicationList
        data={products}
        onRefresh={refresh}
        setProduct={product.open}
        setVisibleInformation={preferredList.open}
      />
    );
  }
  // `needsCard` counts only together with a failure. It is tested first because the general
  // failure view offers a retry instead. With neither products nor failure, the content stays
  // blank.
  if (hasFailed && needsCard) return <NeedsCard />;
  return hasFailed ? <LoadFailure text={SEARCH_FAILED} onRetry={refresh} /> : null;
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.palette.common.white },
  content: { flex: 1 },
});
