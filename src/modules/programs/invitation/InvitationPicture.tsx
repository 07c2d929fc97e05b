import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { WomanModalBenefits } from '../drawings/WomanModalBenefits';

/** The invitation's picture. If the texts need room, its edges are cut off first. Then it gets smaller. */
export const InvitationPicture = () => {
  const { height, fontScale } = useWindowDimensions();
  const isShort = height / fontScale < 620;
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel="Pessoa usando app com cartão de benefício"
      style={styles.picture}
    >
      {isShort ? (
        <WomanModalBenefits width="100%" height="100%" viewBox="29 150 310 285" />
      ) : (
        <WomanModalBenefits style={styles.drawing} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  picture: {
    width: '100%',
    height: 592,
    // The picture gives up all of its room before the texts lose a line.
    flexShrink: 10_000,
    minHeight: 0,
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: 'auto',
    overflow: 'hidden',
    // Keeps the picture above the texts' shade, which reaches up to here and would darken it.
    zIndex: 1,
  },
  // Without this, browsers would make the drawing smaller instead of cutting off its edges.
  drawing: { flexShrink: 0 },
});
