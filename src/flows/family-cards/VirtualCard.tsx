import Info from 'lucide-react-native/icons/info';
import { memo } from 'react';
import { Dimensions } from 'react-native';
import { BalanceCardError } from '@/components/BalanceCardError';
import { Box } from '@/components/Box';
import { RNCard } from '@/components/RNCard';
import { SkeletonContent, type SkeletonNode } from '@/components/SkeletonContent';
import { theme } from '@/theme';
import { MiniCard } from './MiniCard';

interface VirtualCardProps {
  /** Shows an error message in place of the card. */
  error?: boolean;
  /** Has to be true, or the card is not drawn. */
  useSkeleton?: boolean;
  isLoading?: boolean;
  /** The card number. If the number is hidden, only its last digits have to be right. */
  cardLastNumbers?: string;
  /** Shows the whole number. By default only its end is shown. */
  secondaryScreen?: boolean;
  handleSetCardVisible?: () => void;
}

/** The tile of a pharmacy card in the old interface. */
export const VirtualCard = memo(function VirtualCard({
  error = false,
  useSkeleton = false,
  isLoading = false,
  cardLastNumbers = '1234',
  secondaryScreen = false,
  handleSetCardVisible,
}: VirtualCardProps) {
  if (error) {
    return (
      <Box px={2} pt={1}>
        <BalanceCardError
          icon={<Info size={20} color={theme.palette.common.white} />}
          size={3}
          title="Algo deu errado"
          description="Aguarde um pouco e tente novamente"
          titleColor="white"
          descriptionColor="white"
          bgcolor="#005357"
        />
      </Box>
    );
  }
  return (
    <Box px={1} pb={1}>
      <RNCard raised={0} style={{ backgroundColor: theme.palette.primary.main }}>
        {useSkeleton && (
          <SkeletonContent isLoading={isLoading} layout={virtualCardSkeleton}>
            <MiniCard
              cardLastNumbers={cardLastNumbers}
              secondaryScreen={secondaryScreen}
              handleClick={() => handleSetCardVisible?.()}
            />
          </SkeletonContent>
        )}
      </RNCard>
    </Box>
  );
});

/** Grey shapes for the first lines of the card. Another tile uses them, too. */
export const virtualCardSkeleton: SkeletonNode[] = [
  {
    key: 'card',
    width: Dimensions.get('window').width - 65,
    children: [
      {
        key: 'content',
        marginLeft: 18,
        marginTop: 17,
        marginBottom: 20,
        justifyContent: 'space-between',
        children: [
          {
            key: 'header',
            height: 40,
            flexDirection: 'row',
            justifyContent: 'space-between',
            children: [
              { key: 'title', width: 85, height: 16, marginBottom: 8, alignSelf: 'center' },
              { key: 'icon', width: 30, height: 16, borderRadius: 15, alignSelf: 'center' },
            ],
          },
          { key: 'value', width: 170, height: 16 },
        ],
      },
    ],
  },
];
