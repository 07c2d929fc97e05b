/*
 * Shows the favourites as cards, or an error with a retry in place of the list. Rows and load
 * state come from useFavourites, and both the retry and the list's refresh call the same load. The
 * error needs a failure and an empty list: if rows are already there, they stay, and the hook
 * reports the failure by a message instead.
 */
import { StyleSheet, View } from 'react-native';
import { Box } from '@/components/Box';
import { PageTitle } from '@/components/PageTitle';
import { Screen } from '@/components/Screen';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { EstablishmentList } from '../lists/EstablishmentList';
import { ListItem, type ListItemProps } from '../lists/ListItem';
import { FavoriteNotFoundError } from './FavoriteNotFoundError';
import { useFavourites } from './useFavourites';

/** The favourites of the active card, in the old interface. */
export const Favorites = () => {
  const { returnTo } = useNavigation();
  // The look changes how a failed refresh is announced, not what is loaded.
  const { establishments, cardNumber, isLoading, hasFailed, load } = useFavourites('old');
  return (
    <Screen fullScreen bgcolor={theme.palette.background.greyLight}>
      <Box px={2}>
        <PageTitle
          safeArea
          back
          label="Farmácias favoritas"
          accessibilityLabel="voltar"
          customizedBack={() => returnTo('authorized-network/map')}
        />
      </Box>
      {hasFailed && establishments.length === 0 ? (
        <FavoriteNotFoundError isLoading={isLoading} onRetry={load} />
      ) : (
        <EstablishmentList
          establishments={establishments}
          cardNumber={cardNumber}
          isLoading={isLoading}
          onRefresh={load}
          empty={<View />}
          Item={Card}
        />
      )}
    </Screen>
  );
};

/**
 * Defined outside the component so that its identity stays the same between renders. An inline
 * component would make React remount the rows on each render.
 */
const Card = (props: ListItemProps) => (
  <View style={styles.card}>
    <ListItem {...props} />
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginBottom: 8,
    borderRadius: 5,
    backgroundColor: theme.palette.common.white,
  },
});
