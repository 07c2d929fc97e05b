/*
 * Shows one of three faces: an error panel, a skeleton while loading, or a pressable card with its
 * last digits. All state comes from the parent, and a press only calls `handleSetCardVisible`.
 * Being pressable and having an arrow are separate props, so the parent has to keep them
 * consistent.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import Info from 'lucide-react-native/icons/info';
import { Pressable, StyleSheet, View } from 'react-native';
import { BalanceCardError } from '@/components/BalanceCardError';
import { RNCard } from '@/components/RNCard';
import { SkeletonContent } from '@/components/SkeletonContent';
import { TheText } from '@/components/TheText';
import { virtualCardSkeleton } from '@/flows/family-cards';
import { theme } from '@/theme';
import { HiddenDigits } from './HiddenDigits';

interface VirtualCardMonoChromeProps {
  error: boolean;
  /**
   * The skeleton needs both this and `isLoading`; with this left out, the card is drawn normally
   * even during loading.
   */
  useSkeleton?: boolean;
  isLoading: boolean;
  /**
   * Missing while no card is known. The label then names no digits, and four groups of dots are
   * drawn.
   */
  cardLastNumbers?: string;
  /**
   * Blocks the press without changing how the card looks.
   */
  isDisabled: boolean;
  /** Shows an arrow, because the user can choose another card. */
  showArrow: boolean;
  handleSetCardVisible: () => void;
}

/** A small white picture of the card whose PIN is being changed. */
export const VirtualCardMonoChrome = ({
  error,
  useSkeleton = false,
  isLoading,
  cardLastNumbers,
  isDisabled,
  showArrow,
  handleSetCardVisible,
}: VirtualCardMonoChromeProps) => {
  // An error wins over loading and over known digits. The panel is not pressable, so the choice of
  // cards cannot be opened from it, and a retry has to be offered by the parent.
  if (error) {
    return (
      <BalanceCardError
        icon={<Info size={24} color={theme.palette.common.white} />}
        title="Algo deu errado"
        description="Aguarde um pouco e tente novamente"
        titleColor="white"
        descriptionColor="white"
        size={3}
        bgcolor={theme.palette.primary.main}
      />
    );
  }
  // With "1234" the picture has three groups of four dots plus the digits, and without a number
  // four groups, so both stand for 16 digits. The accessibility label separates the digits with
  // spaces, "1 2 3 4", so that a screen reader reads them one by one and not as one number.
  return (
    <RNCard raised={0} style={styles.card}>
      <SkeletonContent
        isLoading={useSkeleton && isLoading}
        layout={virtualCardSkeleton}
        boneColor="#16D75B"
        highlightColor="#36F078"
      >
        <Pressable
          testID="componentHomeVirtualCardMonoChrome"
          accessibilityRole="button"
          accessibilityLabel={
            cardLastNumbers
              ? `Cartão tavelmira final ${[...cardLastNumbers].join(' ')}`
              : 'Cartão tavelmira'
          }
          disabled={isDisabled}
          onPress={handleSetCardVisible}
          style={({ pressed }) => [styles.content, pressed && styles.pressed]}
        >
          <View style={styles.line}>
            <CirclePlus size={24} color={theme.palette.common.black} />
            <TheText fullWidth={false} color="textSecondary" style={styles.label}>
              Cartão tavelmira
            </TheText>
            {showArrow && <ChevronDown size={24} color={theme.palette.common.black} />}
          </View>
          <View style={styles.line}>
            <HiddenDigits groups={cardLastNumbers ? 3 : 4} color={theme.palette.common.black} />
            {cardLastNumbers && (
              <TheText variant="h5" fullWidth={false}>
                {cardLastNumbers}
              </TheText>
            )}
          </View>
        </Pressable>
      </SkeletonContent>
    </RNCard>
  );
};

/**
 * Two lines of 28, the gap of 12 and the padding of 16 above and below make at least 100. The
 * card's minimum of 96 therefore matters only when something lower than the normal content is
 * inside.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 96,
    borderWidth: 1,
    borderColor: theme.palette.grey.light,
    backgroundColor: theme.palette.common.white,
  },
  // The padding is here and not on the card, because the skeleton has its own padding.
  content: { gap: 12, padding: 16 },
  pressed: { opacity: 0.6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 28 },
  label: { flex: 1 },
});
