/*
 * Shows an avatar with the initials beside the person's name and the company's name, and
 * optionally a button for changing the profile.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/Avatar';
import { TheText } from '@/components/TheText';

/**
 * Missing texts fall back to empty ones, so the header can be drawn before the data is there.
 */
interface HeaderProps {
  businessName?: string;
  name?: string;
  initials?: string;
  /**
   * The "Trocar" button appears only when this is true. Without it the callback below is never
   * called.
   */
  canChangeProfile?: boolean;
  /**
   * Only ever called with true from here. Closing is up to the owner of the sheet.
   */
  setChangeProfileIsVisible?: (isVisible: boolean) => void;
}

/** The names of the signed-in person and the company. */
export const Header = ({
  businessName = '',
  name = '',
  initials = '',
  canChangeProfile = false,
  setChangeProfileIsVisible,
}: HeaderProps) => (
  <View testID="componentProfileHeader" style={styles.header}>
    <Avatar size="xregular" color="secondary" label={initials} />
    <View style={styles.texts}>
      <TheText variant="h4">{name}</TheText>
      <TheText variant="body2" color="darkgrey">
        {businessName}
      </TheText>
      {canChangeProfile && (
        <Pressable
          accessibilityRole="button"
          hitSlop={12}
          onPress={() => setChangeProfileIsVisible?.(true)}
        >
          <TheText variant="body2" color="primary">
            Trocar
          </TheText>
        </Pressable>
      )}
    </View>
  </View>
);

/**
 * The texts take the width that the avatar leaves, so a long name wraps inside the row.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 24 },
  texts: { flex: 1 },
});
