/*
 * Shows the establishments handed over by the route, with the search distance above them.
 * useCloseToMe reads them from the route's parameters and asks the server for the card's
 * favourites to set the hearts. Until that answer comes, a spinner takes the place of the list.
 */
import { StyleSheet, View } from 'react-native';
import { Box } from '@/components/Box';
import { Hr } from '@/components/Hr';
import { Loading } from '@/components/Loading';
import { PageTitle } from '@/components/PageTitle';
import { NotFoundError } from '@/components/QueryOutcome';
import { Screen } from '@/components/Screen';
import { TheText } from '@/components/TheText';
import { useNavigation } from '@/services/navigation';
import { EstablishmentList } from './EstablishmentList';
import { useCloseToMe } from './useCloseToMe';

/** Lists the establishments that the map shows, in the old interface. */
export const CloseToMeScreen = () => {
  const { navigate } = useNavigation();
  // isLoading concerns the favourites, not the establishments. It goes from true to false once and
  // doesn't return, so a change of card updates the hearts without a new spinner.
  const { establishments, cardNumber, distanceInKm, isLoading } = useCloseToMe();
  return (
    <Screen fullScreen>
      <Box px={2}>
        <PageTitle
          safeArea
          back
          label="Redes Credenciadas"
          accessibilityLabel="Voltar"
          customizedBack={() => navigate('authorized-network/map')}
        />
        <TheText
          variant="body2"
          paragraph
          accessibilityLabel={`Distância de até ${distanceInKm} km da localização selecionada`}
        >
          Distância de até {distanceInKm}km da localização selecionada
        </TheText>
      </Box>
      {isLoading ? (
        <View style={styles.loading}>
          <Loading />
        </View>
      ) : (
        <EstablishmentList
          establishments={establishments}
          cardNumber={cardNumber}
          isLoading={false}
          empty={<NotFoundError />}
          Separator={Hr}
        />
      )}
    </Screen>
  );
};

/**
 * Centres the spinner in a box of 70% of the parent's height: with a parent of 600 the box is 420,
 * and the spinner's middle lies 210 below its top.
 */
const styles = StyleSheet.create({ loading: { height: '70%', justifyContent: 'center' } });
