import { Pressable } from 'react-native';
import { SkeletonContent } from '@/components/SkeletonContent';
import { TheText } from '@/components/TheText';

interface DocumentLinkProps {
  label: string;
  /** The width of the grey shape that is shown while the documents load. */
  width: number;
  isLoading: boolean;
  urls: readonly string[] | undefined;
  onPress: (urls: readonly string[]) => void;
}

/** Opens the documents that were sent with a request. Not shown if there are none. */
export const DocumentLink = ({
  label,
  width,
  isLoading,
  urls = [],
  onPress,
}: DocumentLinkProps) => (
  <SkeletonContent isLoading={isLoading} layout={[{ key: label, width, height: 20 }]}>
    {urls.length > 0 && (
      <Pressable
        testID="DocumentLink-onPress"
        accessibilityRole="button"
        accessibilityLabel={label}
        hitSlop={14}
        onPress={() => onPress(urls)}
        style={({ pressed }) => pressed && { opacity: 0.5 }}
      >
        <TheText color="primary" weight="medium">
          {label}
        </TheText>
      </Pressable>
    )}
  </SkeletonContent>
);
