/*
 * Puts the search field on top, one changing view below it, and three bottom sheets beside them. A
 * single useMedicationSearch call supplies the state, which is spread over the field, the view and
 * the sheets. Names picked from the recent searches or the suggestions both go to chooseName,
 * while the result list opens the product and preferred-list sheets through their `open`
 * functions.
 */
import Heart from 'lucide-react-native/icons/heart';
import { Pressable, StyleSheet, View } from 'react-native';
import { LoadingPage } from '@/components/Loading';
import { FailedBlock } from '@/components/Notice';
import { Page } from '@/components/Page';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { onTouchableOpacityPress } from '../../events';
import { NEEDS_CARD, SEARCH_FAILED } from '../../failure';
import { ProductSheetVorna } from '../../product/vorna/ProductSheetVorna';
import { CameraPermissionBottomSheet, cameraRefused } from '../CameraPermissionBottomSheet';
import { useLeaveSearch } from '../useLeaveSearch';
import { useMedicationSearch } from '../useMedicationSearch';
import { AutoCompleteVorna } from './AutoCompleteVorna';
import { MedicationListVorna } from './MedicationListVorna';
import { MedicationSearchVorna } from './MedicationSearchVorna';
import { NothingFound } from './NothingFound';
import { PreferredListSheetVorna } from './PreferredListSheetVorna';
import { RecentSearchedVorna } from './RecentSearchedVorna';

/** Searches for medicines by name or bar code, in the new interface. */
export const SearchVornaScreen = () => {
  const { navigate } = useNavigation();
  // Content receives this object as props instead of calling the hook itself, so that field,
  // results and sheets work on the same state.
  const search = useMedicationSearch();
  const openBenefits = () => navigate('home-vorna-benefits', { screen: 'vorna-benefits-v2/main' });
  // The header's back button gets the same function, which keeps one destination for leaving the
  // search.
  useLeaveSearch(openBenefits);

  // The sheets are siblings of Content, so a change of view there does not unmount them.
  // cameraRefused is spread before search.cameraSheet, so the latter wins for a prop that both
  // contain.
  return (
    <Page
      scrolls={false}
      header={{
        title: 'Buscar medicamentos',
        titleAccessibilityHint: 'Tela de Buscar medicamentos',
        onPressBack: openBenefits,
        rightContent: <RightButton />,
      }}
    >
      <MedicationSearchVorna {...search.field} />
      <Content {...search} />
      <ProductSheetVorna {...search.product} />
      <PreferredListSheetVorna {...search.preferredList} />
      <CameraPermissionBottomSheet {...cameraRefused} {...search.cameraSheet} />
    </Page>
  );
};

/**
 * The order of the checks sets the priority: recent searches, suggestions, products, failure,
 * loading.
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
  if (showsRecent) {
    // Loading keeps the recent searches on screen and adds the indicator below them; the style
    // switches so that the list leaves room for it.
    return (
      <>
        <View style={isLoading ? styles.above : styles.fill}>
          <RecentSearchedVorna searchTerm={chooseName} />
        </View>
        {isLoading && <LoadingPage />}
      </>
    );
  }
  if (view === 'suggestions') {
    return <AutoCompleteVorna search={typed} setAutoCompleteTerm={chooseName} />;
  }
  // This comes before the failure checks, so as long as products are set, the list stays visible
  // even if hasFailed is true.
  if (products) {
    return (
      <MedicationListVorna
        data={products}
        loading={isLoading}
        onRefresh={refresh}
        setProduct={product.open}
        setVisibleInformation={preferredList.open}
      />
    );
  }
  // A failure for want of a card gets a plain text without a retry button; the other failures
  // below offer `refresh`.
  if (hasFailed && needsCard) return <NothingFound text={NEEDS_CARD} />;
  if (hasFailed) return <FailedBlock onRetry={refresh}>{SEARCH_FAILED}</FailedBlock>;
  return <LoadingPage />;
};

const RightButton = () => {
  const { navigate } = useNavigation();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Medicamentos Favoritos"
      accessibilityHint="Irá para a tela de medicamentos favoritos"
      hitSlop={12}
      onPress={() => {
        onTouchableOpacityPress({
          component: 'MedicationHeader',
          message: 'Usuário clicou em Medicamentos favoritos.',
        });
        navigate('medications/favorite-medication-vorna');
      }}
      style={({ pressed }) => pressed && { opacity: 0.72 }}
    >
      <Heart size={24} color={theme.v2.palette.neutral[900]} />
    </Pressable>
  );
};

/**
 * `above` limits the recent searches to 60% of the parent's height, which leaves at least 40% for
 * the indicator.
 */
const styles = StyleSheet.create({ fill: { flex: 1 }, above: { flexShrink: 1, maxHeight: '60%' } });
