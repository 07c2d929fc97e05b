/*
 * Shows an establishment's details with a heart, an optional close button and three shortcuts:
 * call, route and share. On opening it moves accessibility focus to the texts and looks the
 * address up, and the opening is logged once that lookup succeeds. The shortcuts go through the
 * functions in `actions`; the route and share handlers add analytics around them. The texts come
 * from `item`, so the lookup does not change what is displayed.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import Phone from 'lucide-react-native/icons/phone';
import Route from 'lucide-react-native/icons/route';
import Share2 from 'lucide-react-native/icons/share-2';
import X from 'lucide-react-native/icons/x';
import { useEffect } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useAccessibilityFocus } from '@/components/Header';
import { Shortcuts } from '@/components/Shortcuts';
import { VornaText } from '@/components/VornaText';
import type { Establishment } from '@/records/establishment';
import { logEvent } from '@/services/analytics';
import { theme } from '@/theme';
import { logNetworkView } from '../analytics';
import { FavButtonVorna } from '../favourites/FavButtonVorna';
import { spokenEstablishment, titled, unbroken } from '../texts';
import { call, shareEstablishment, traceRoute } from './actions';
import { getDetailsFromGooglePlaces } from './getDetailsFromGooglePlaces';
import { OpeningHours } from './OpeningHours';
import { maps } from './phoneApps';

/**
 * Destructured at module level because `tile` and `styles` below also read these values while the
 * module loads.
 */
const { palette, space, border, font } = theme.v2;

interface LocationDetailsVornaProps {
  item: Establishment;
  cardNumber?: string | null;
  /**
   * When given, the cross is drawn and the name gets a wider right margin to clear it. When
   * absent, the sheet has no close button of its own.
   */
  onClose?: () => void;
}

/** An establishment's details, with buttons to call it, to get there and to share it. */
export const LocationDetailsVorna = ({ item, cardNumber, onClose }: LocationDetailsVornaProps) => {
  const { id, tradeName, address, distance, phoneNumber } = item;
  // Lifts the line limits for readers with larger text. At a font scale of 1 the name keeps to one
  // line and the address to two; at 1.3 both may wrap freely.
  const isEnlarged = useWindowDimensions().fontScale > 1;
  const [details, focusDetails] = useAccessibilityFocus<View>();
  // Runs after mounting, when the `details` ref is attached, so a screen reader starts at the
  // establishment's texts.
  useEffect(focusDetails, [focusDetails]);

  // The name and distance are dependencies because the event carries them. A new value for either,
  // such as a distance that changes while the sheet is open, repeats both the lookup and the
  // logging.
  useEffect(() => {
    getDetailsFromGooglePlaces(address ?? '').then(
      () => {
        // Reached only when the lookup has resolved. If it fails or runs out of time, the second
        // handler swallows the error and no opening is logged.
        logEvent('clique_card_estabelecimento', {
          nome_estabelecimento: tradeName,
          distancia: distance,
        });
        // Called without an argument, so the view is logged under the default route of
        // `logNetworkView`, whichever screen shows these details.
        logNetworkView();
      },
      () => undefined,
    );
  }, [tradeName, address, distance]);

  const handleRoute = () => {
    // Logged before `traceRoute` asks the phone to open another app. `maps.name` differs by
    // platform: 'apple_maps' on iOS, 'google_maps' elsewhere.
    logEvent('clique_tracar_rota', { nome_estabelecimento: tradeName, meio: maps.name });
    logNetworkView();
    traceRoute(item);
  };
  const handleShare = async () => {
    // `shareEstablishment` turns a failure of the share call into false, so the event is logged
    // only for a share that went through and this handler needs no catch for it.
    if (await shareEstablishment(item)) {
      logEvent('clique_compartilhar_endereco', { nome_estabelecimento: tradeName });
    }
  };

  // The buttons float over the top right corner, so the name needs a margin to stay clear of them.
  // The heart's tile is 32 wide, and 48 leaves 16 beside it. With the cross, two 32-wide buttons
  // take 64 of the 88, leaving 24 for the gap between them and the space beside the name.
  return (
    <View style={styles.sheet}>
      <View style={styles.top}>
        <View
          ref={details}
          accessible
          accessibilityLabel={spokenEstablishment(item)}
          style={styles.texts}
        >
          <VornaText
            kind="section"
            numberOfLines={isEnlarged ? undefined : 1}
            style={[styles.name, { marginRight: onClose ? 88 : 48 }]}
          >
            {titled(tradeName)}
          </VornaText>
          <View style={styles.line}>
            <MapPin size={16} color={palette.neutral[700]} style={styles.icon} />
            <VornaText
              kind="secondary"
              tone="quiet"
              numberOfLines={isEnlarged ? undefined : 2}
              style={styles.text}
            >
              {titled(address)}
            </VornaText>
          </View>
          <OpeningHours item={item} />
        </View>
        <View style={styles.buttons}>
          <FavButtonVorna
            size={16}
            variant="rounded"
            idEstablishment={id}
            bookmarked={item.isBookmarked}
            cardNumber={cardNumber}
          />
          {onClose && (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel="fechar detalhes do estabelecimento"
              hitSlop={8}
              onPress={onClose}
              style={({ pressed }) => [styles.close, pressed && styles.pressed]}
            >
              <X size={20} color={palette.neutral[900]} />
            </Pressable>
          )}
        </View>
      </View>
      <View style={styles.separator} />
      <Shortcuts
        data={[
          {
            ...tile,
            isActive: Boolean(phoneNumber?.trim()),
            label: unbroken(phoneNumber ?? ''),
            accessibilityLabel: phoneNumber ?? '',
            icon: <Phone size={24} color={palette.primaryVorna.key} />,
            // Receives the original item, not the label, which has passed through `unbroken`. With
            // a blank number the entry stays in the list, marked inactive by `isActive`.
            onPress: () => call(item),
          },
          {
            ...tile,
            isActive: true,
            label: 'Traçar rota',
            icon: <Route size={24} color={palette.primaryVorna.key} />,
            onPress: handleRoute,
          },
          {
            ...tile,
            isActive: true,
            label: 'Compartilhar',
            icon: <Share2 size={24} color={palette.primaryVorna.key} />,
            onPress: handleShare,
          },
        ]}
      />
    </View>
  );
};

/**
 * Look shared by the three shortcuts, spread first into each entry. It is declared below the
 * component but read only while rendering, after the module has loaded.
 */
const tile = { size: 56, bgColor: palette.primaryVorna[100] };

/**
 * `top` is the parent that `buttons` is positioned against. Its horizontal padding and the
 * buttons' `right` offset are both `space.lg`, which keeps the texts and buttons on the same right
 * edge; change them together.
 */
const styles = StyleSheet.create({
  sheet: { width: '100%', gap: space.md, paddingBottom: space.lg },
  top: { paddingHorizontal: space.lg },
  texts: { gap: space.xs },
  name: { fontFamily: font.family.medium },
  // The buttons lie beside the name, so that the address below can use the whole width.
  buttons: { position: 'absolute', top: 0, right: space.lg, flexDirection: 'row', gap: space.sm },
  line: { flexDirection: 'row', gap: space.xs },
  icon: { marginTop: 2 },
  text: { flex: 1 },
  close: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.72 },
  separator: {
    height: border.width.hairline,
    marginHorizontal: 24,
    backgroundColor: palette.neutral[100],
  },
});
