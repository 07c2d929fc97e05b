/*
 * Shows an establishment's name, address, opening hours and favourite heart, with the row of
 * `Buttons` below. Everything on screen comes from `item`. Two effects run beside the rendering:
 * one moves accessibility focus to the details, the other looks the address up.
 */
import Clock from 'lucide-react-native/icons/clock';
import MapPinned from 'lucide-react-native/icons/map-pinned';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Box } from '@/components/Box';
import { useAccessibilityFocus } from '@/components/Header';
import { ThemedIcon } from '@/components/icons';
import { TheText } from '@/components/TheText';
import type { Establishment } from '@/records/establishment';
import { FavButton } from '../favourites/FavButton';
import { openingHours, spokenEstablishment, titled } from '../texts';
import { Buttons } from './Buttons';
import { getDetailsFromGooglePlaces } from './getDetailsFromGooglePlaces';

interface LocationDetailsProps {
  item: Establishment;
  /**
   * Handed on to the heart, which sends an empty string when it is missing.
   */
  cardNumber?: string | null;
}

/** An establishment's details in the old interface. */
export const LocationDetails = ({ item, cardNumber }: LocationDetailsProps) => {
  const { id, tradeName, address, isBookmarked } = item;
  const [details, focusDetails] = useAccessibilityFocus<View>();
  // Effects run after the view is mounted, so the `details` ref is already attached when the focus
  // moves. It runs again only if the hook returns a different function.
  useEffect(focusDetails, [focusDetails]);
  useEffect(() => {
    // A missing address is looked up as an empty string. The catch keeps a failed request, for
    // instance offline, from becoming an unhandled rejection. The result is not stored, so no text
    // waits for it.
    getDetailsFromGooglePlaces(address ?? '').catch(() => undefined);
  }, [address]);

  // `accessible` turns the name, address and hours into a single element read out as
  // `spokenEstablishment(item)`. The heart stands outside that view because a button within the
  // group could not be focused on its own by a screen reader.
  return (
    <>
      <Box px={3} pb={3}>
        <View style={styles.top}>
          <View
            ref={details}
            accessible
            accessibilityLabel={spokenEstablishment(item)}
            style={styles.texts}
          >
            <TheText variant="h5" numberOfLines={1} paragraph>
              {titled(tradeName)}
            </TheText>
            <View style={styles.line}>
              <ThemedIcon icon={MapPinned} width={20} height={20} color="primary" />
              <TheText variant="body2" numberOfLines={2} style={styles.text}>
                {titled(address)}
              </TheText>
            </View>
            <View style={styles.line}>
              <ThemedIcon icon={Clock} width={20} height={20} color="primary" />
              <TheText variant="body2" style={styles.text}>
                {openingHours(item)}
              </TheText>
            </View>
          </View>
          <FavButton idEstablishment={id} bookmarked={isBookmarked} cardNumber={cardNumber} />
        </View>
      </Box>
      <Buttons item={item} />
    </>
  );
};

/**
 * `flex: 1` on `texts` leaves the heart its natural width, and on `text` makes long lines wrap
 * beside the icon.
 */
const styles = StyleSheet.create({
  top: { flexDirection: 'row', gap: 16 },
  texts: { flex: 1, gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
});
