import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { WomanModalBenefits } from '../drawings/WomanModalBenefits';

/** Gives way to the texts: first its ground, which goes on behind them, then its size. */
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
    // All of it before a line of the texts.
    flexShrink: 10_000,
    minHeight: 0,
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: 'auto',
    overflow: 'hidden',
    // The shade behind the texts reaches up to here, and would make the picture darker.
    zIndex: 1,
  },
  // Browsers would make it smaller at once.
  drawing: { flexShrink: 0 },
});
