import { Pressable } from 'react-native';
import { SkeletonContent } from '@/components/SkeletonContent';
import { TheText } from '@/components/TheText';

interface DocumentLinkProps {
  label: string;
  /** Of its placeholder. */
  width: number;
  isLoading: boolean;
  urls: readonly string[] | undefined;
  onPress: (urls: readonly string[]) => void;
}

/** Opens documents that were sent with a request; without any it isn't there. */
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
