/*
 * Puts the person's initials, a greeting and the notification bell in one row at the top of the
 * home. Everything comes in through two props, and the one thing it does itself is to open the
 * list of notifications.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/Avatar';
import { getBeneficiaryFirstName } from '@/services/beneficiary';
import { useNavigation } from '@/services/navigation';
import { initials } from '@/services/text';
import { theme } from '@/theme';
import { HelloBox } from './HelloBox';
import { NotificationButton } from './NotificationButton';

const { palette, space } = theme.v2;

type Props = {
  /** Undefined until the person's data are loaded. */
  name?: string | null;
  unreadNotifications: number;
};

/**
 * The row is drawn before the name is known. If there are no initials, the optional call leaves
 * the avatar's label undefined instead of failing on toUpperCase.
 */
export const HeaderElement = ({ name, unreadNotifications }: Props) => {
  const { navigate } = useNavigation();
  return (
    <View style={styles.row}>
      <Avatar
        size="xxs-medium"
        bRadius={24}
        label={initials(name)?.toUpperCase()}
        customTextColor={palette.neutral.white}
        customBackgroundColor={palette.primaryVorna.key}
      />
      <HelloBox firstName={getBeneficiaryFirstName(name)} />
      <NotificationButton
        value={unreadNotifications}
        onPress={() =>
          navigate('notification', { screen: 'notification/notifications-vorna', initial: true })
        }
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
});
