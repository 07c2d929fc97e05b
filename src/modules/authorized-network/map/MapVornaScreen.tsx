/*
 * Puts the search field, the map with its pins, the buttons, the details and the filter on one
 * page, all fed by the object that `useNetworkMap` returns. What the user does goes back into that
 * hook, which searches, changes its state and so draws the page again. The screen itself keeps
 * only whether the filter is open. The height of the details also flows back, because the hook
 * moves the map by it to uncover the chosen pin.
 */
import ListTodo from 'lucide-react-native/icons/list-todo';
import { useCallback, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { LoadingLottie } from '@/components/LoadingLottie';
import { Page } from '@/components/Page';
import { MapView } from '@/platform/map';
import { logEvent } from '@/services/analytics';
import { useFocusEffect, useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import selectedPin from '../../../../assets/images/PinSelectedVorna.png';
import pin from '../../../../assets/images/PinVorna.png';
import { logNetworkView } from '../analytics';
import { DetailsSheet } from '../details/DetailsSheet';
import { AuthorizedNetworkFilterVorna } from '../search/AuthorizedNetworkFilterVorna';
import { SearchVorna } from '../search/SearchVorna';
import { MapControls } from './MapControls';
import { MapNote } from './MapNote';
import { NetworkPins } from './NetworkPins';
import { RequestNotGrantedPermissionVorna } from './RequestNotGrantedPermissionVorna';
import { useNetworkMap } from './useNetworkMap';

/**
 * Has to stand above `styles`, which reads the colours as soon as the module loads.
 */
const { palette } = theme.v2;

/** The establishments around the user on a map, in the new interface. */
export const MapVornaScreen = () => {
  const { navigate, goBack } = useNavigation();
  // Runs once no search is under way, and not after a failed one. The hook updates the params of
  // this same route when later results arrive, so the two route names must agree.
  const network = useNetworkMap((results) =>
    navigate('authorized-network/close-to-me-vorna', results),
  );
  const { selected, hasFailed } = network;
  const [isFilterOpen, showFilter] = useState(false);
  // The empty dependency list keeps the callback the same; a new one on each render would log the
  // view again and again.
  useFocusEffect(useCallback(() => logNetworkView('authorized-network/map-vorna'), []));

  // Serves both the retry after a failure and the button for the shown area. The hook then stops
  // waiting for the user's position, so a late answer can't pull the map away.
  const searchArea = () => {
    logEvent('clique_buscar_rede', { tipo_busca: 'geolocalizacao' });
    network.searchArea();
  };

  return (
    <Page scrolls={false}>
      <SearchVorna
        filter={network.filter}
        showFilter={showFilter}
        searchTerm={network.searchHere}
        coordinates={network.region}
      />
      <View style={styles.map}>
        <View aria-hidden style={styles.fill}>
          <MapView
            {...network.view}
            onPress={() => {
              Keyboard.dismiss();
              // Does no harm when no details are open: without a recorded move the wanted region
              // is the present one, and the map stays.
              network.closeDetails();
            }}
          >
            <NetworkPins {...network.pins} pictures={pictures} />
          </MapView>
        </View>
        {network.isEmpty && <MapNote text="Nenhum resultado encontrado" />}
        <MapControls
          isHigh={hasFailed}
          round={
            <Pressable
              accessibilityRole="button"
              accessibilityLabel="Redes Credenciadas"
              onPress={network.showList}
              style={({ pressed }) => [styles.list, pressed && styles.pressed]}
            >
              <ListTodo size={24} color={palette.neutral.white} />
            </Pressable>
          }
          wide={
            hasFailed ? (
              <>
                <Button label="Tentar novamente" fullWidth onPress={searchArea} />
                <Button
                  variant="secondary"
                  label="Voltar"
                  fullWidth
                  style={styles.back}
                  onPress={goBack}
                />
              </>
            ) : (
              network.isReady && (
                <View aria-hidden>
                  <Button
                    label="Carregar nessa área"
                    fullWidth
                    tabIndex={-1}
                    onPress={searchArea}
                  />
                </View>
              )
            )
          }
        />
        {network.isBusy && (
          <LoadingLottie animationType="authorizedNetworkSearch" label="Carregando" useDots />
        )}
      </View>
      <DetailsSheet
        item={selected}
        cardNumber={network.cardNumber}
        onClose={network.closeDetails}
        showCloseIcon
        onLayout={network.measureDetails}
      />
      <AuthorizedNetworkFilterVorna
        open={isFilterOpen}
        showFilter={showFilter}
        filter={network.filter}
        setFilter={network.applyFilter}
        goToUserLocation={network.goToUserLocation}
        clearFilter={() => {
          // Searches at once, and the request reads the filter only when its delay ends, so it
          // already goes without one. After a filter for clinics the reach falls from 15 km to 2.
          network.applyFilter(undefined);
          showFilter(false);
        }}
      />
      <RequestNotGrantedPermissionVorna
        isVisible={network.isRefusalShown}
        onClose={network.hideRefusal}
      />
    </Page>
  );
};

/**
 * Kept outside the component so that each render passes the same object. The pins are memoised,
 * and a new object would draw them all again.
 */
const pictures = { normal: pin, selected: selectedPin };

const styles = StyleSheet.create({
  fill: { flex: 1 },
  map: { flex: 1, overflow: 'hidden' },
  list: {
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.primaryVorna.key,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.24)',
  },
  back: { backgroundColor: palette.neutral.white },
  pressed: { opacity: 0.72 },
});
