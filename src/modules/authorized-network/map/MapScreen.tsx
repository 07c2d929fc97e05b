/*
 * Puts the map, its buttons, the search box, the filter and the details together on one screen.
 * useNetworkMap holds the shared state, and nearly all the parts read from it and call back into
 * it; this component itself keeps just whether the filter is open. The search box and the filter
 * work on the same network.filter, so a change in one is seen by the other. Favourites and the
 * list of results are screens of their own, reached by navigation.
 */
import Heart from 'lucide-react-native/icons/heart';
import ListIcon from 'lucide-react-native/icons/list';
import LocateFixed from 'lucide-react-native/icons/locate-fixed';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { ThemedIcon } from '@/components/icons';
import { LoadingLottie } from '@/components/LoadingLottie';
import { Screen, useInsets } from '@/components/Screen';
import { TheButton } from '@/components/TheButton';
import { TheFAB } from '@/components/TheFAB';
import { MapView } from '@/platform/map';
import { useNavigation } from '@/services/navigation';
import pin from '../../../../assets/images/PinIcon.png';
import selectedPin from '../../../../assets/images/PinSelectedIcon.png';
import { DetailsSheet } from '../details/DetailsSheet';
import { AuthorizedNetworkFilter } from '../search/AuthorizedNetworkFilter';
import { Search } from '../search/Search';
import { CameraPermissionBottomSheet } from './CameraPermissionBottomSheet';
import { MapControls } from './MapControls';
import { NetworkPins } from './NetworkPins';
import { useNetworkMap } from './useNetworkMap';

/** The establishments around the user on a map, in the old interface. */
export const MapScreen = () => {
  const { navigate, goBack } = useNavigation();
  // The results become the route's parameters, from which useCloseToMe takes establishments and
  // distanceInKm. Their shape must fit that route.
  const network = useNetworkMap((results) => navigate('authorized-network/close-to-me', results));
  // hasFailed picks the wide buttons and also lifts the round ones, and the two must change
  // together. With a bottom inset of 34, the round buttons stand at 134 above one wide button and
  // at 190 above two.
  const { selected, hasFailed } = network;
  // Shared by Search, which gets the setter to open the filter, and by the filter, which gets both
  // value and setter.
  const [isFilterOpen, showFilter] = useState(false);
  // The status bar is translucent, so the search box has to keep clear of it by itself: an inset
  // of 40 puts it at 56.
  const { top } = useInsets();

  // Later siblings are drawn over earlier ones, so the search box comes after the map and its
  // controls. Without a failure, the wide button waits for isReady; until then there is none.
  return (
    <Screen fullScreen statusBarTranslucent statusBarColor="transparent">
      <View style={styles.fill}>
        <MapView {...network.view} onPress={Keyboard.dismiss}>
          <NetworkPins {...network.pins} pictures={pictures} />
        </MapView>
        <MapControls
          isHigh={hasFailed}
          round={
            <>
              <TheFAB
                accessibilityLabel="Setar minha localização"
                icon={<ThemedIcon icon={LocateFixed} color="primary" />}
                onPress={network.goToUserLocation}
              />
              <TheFAB
                accessibilityLabel="Setar como favoritos"
                icon={<ThemedIcon icon={Heart} color="primary" />}
                onPress={() => navigate('authorized-network/favorites')}
              />
              <TheFAB
                accessibilityLabel="Redes Credenciadas"
                icon={<ThemedIcon icon={ListIcon} color="primary" />}
                onPress={network.showList}
              />
            </>
          }
          wide={
            hasFailed ? (
              <>
                <TheButton color="primary" fullWidth onPress={network.searchArea}>
                  TENTAR NOVAMENTE
                </TheButton>
                <TheButton color="primary" fullWidth onPress={goBack}>
                  VOLTAR
                </TheButton>
              </>
            ) : (
              network.isReady && (
                <TheButton
                  color="primary"
                  fullWidth
                  accessibilityLabel="Carrregar nessa área"
                  onPress={network.searchArea}
                >
                  CARREGAR NESSA ÁREA
                </TheButton>
              )
            )
          }
        />
        {network.isBusy && (
          <LoadingLottie animationType="authorizedNetworkSearch" label="Carregando" useDots />
        )}
        <View style={[styles.search, { top: top + 16 }]}>
          <Search
            filter={network.filter}
            showFilter={showFilter}
            searchTerm={network.searchHere}
            coordinates={network.region}
          />
        </View>
      </View>
      <AuthorizedNetworkFilter
        open={isFilterOpen}
        showFilter={showFilter}
        filter={network.filter}
        setFilter={network.applyFilter}
      />
      <DetailsSheet
        item={selected}
        cardNumber={network.cardNumber}
        onClose={network.closeDetails}
        onLayout={network.measureDetails}
      />
      <CameraPermissionBottomSheet
        isVisible={network.isRefusalShown}
        onClose={network.hideRefusal}
      />
    </Screen>
  );
};

/**
 * Created once, so NetworkPins gets the same object on each render.
 */
const pictures = { normal: pin, selected: selectedPin };

/**
 * The search box's top is missing here because it depends on the inset and is added at render.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  search: { position: 'absolute', left: 16, right: 16 },
});
