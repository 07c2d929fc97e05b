/*
 * Lays out the addresses from the route as square thumbnails in half-width cells and sends a
 * pressed one to the full-screen picture route. Nothing is fetched for the list itself: the
 * previous screen passes the addresses and, if it likes, a title.
 */
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { DocumentPicture } from '@/components/DocumentPicture';
import { Col, Row } from '@/components/Grid';
import { PageTitle } from '@/components/PageTitle';
import { ScreenScroll } from '@/components/Screen';
import { useNavigation, useRoute } from '@/services/navigation';
import { theme } from '@/theme';

/** The receipts or the prescriptions that were sent with a request. */
export const RefundDetailsReceiptList = () => {
  // Missing parameters or addresses give an empty grid under the title. An empty title falls back
  // to the default heading, just as a missing one does.
  const { urls = [], title } = useRoute<'refund/refund-details-receipt-list'>().params ?? {};
  const { navigate } = useNavigation();
  // Paddings and borders take 50 of each half, so a window 390 wide gives squares of 390 / 2 - 60
  // = 135 with 10 to spare.
  const side = useWindowDimensions().width / 2 - 60;

  // The address is the key of its cell, so it has to be unique within the list.
  return (
    <ScreenScroll
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <PageTitle back safeArea accessibilityLabel="Voltar" label={title || 'Receitas enviadas'} />
      <Row style={styles.grid}>
        {urls.map((uri, place) => (
          <Col key={uri} xs={6} style={styles.cell}>
            <Pressable
              testID="RefundDetailsReceiptList-onPress"
              accessibilityRole="button"
              accessibilityLabel={`cupom fiscal ${place + 1}`}
              onPress={() =>
                navigate('refund/refund-details-receipt-image', { uri, showPictureFromUrl: true })
              }
              style={({ pressed }) => [styles.box, pressed && styles.pressed]}
            >
              <View style={{ width: side, height: side }}>
                <DocumentPicture uri={uri} />
              </View>
            </Pressable>
          </Col>
        ))}
      </Row>
    </ScreenScroll>
  );
};

/**
 * The grid's -8 margins undo the cells' padding of 8 at the outer edges. Change the two numbers
 * together.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: theme.palette.background.greyLight },
  content: { paddingHorizontal: 16, paddingBottom: 48 },
  // Puts the pictures in line with the title.
  grid: { width: 'auto', marginHorizontal: -8 },
  cell: { padding: 8 },
  box: {
    alignItems: 'center',
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.palette.grey.light,
    backgroundColor: theme.palette.common.white,
  },
  pressed: { opacity: 0.72 },
});
