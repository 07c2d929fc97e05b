/*
 * Lays the saved accounts out in a column and passes each press on to `handleLogin`.
 */
import { View } from 'react-native';
import type { SavedAccount } from '@/services/saved-accounts';
import { theme } from '@/theme';
import { SavedUserItem } from './SavedUserItem';

interface SavedUserListProps {
  users?: readonly SavedAccount[];
  handleLogin?: (user: SavedAccount) => void;
}

/**
 * Defined once outside the component, so the default keeps its identity between renders.
 */
const doNothing = () => undefined;

/**
 * The login is the key, so it must be unique within `users`. Without `users` the column is empty.
 */
export const SavedUserList = ({ users = [], handleLogin = doNothing }: SavedUserListProps) => (
  <View style={{ gap: theme.space.default }}>
    {users.map((user, index) => (
      <SavedUserItem
        key={user.login}
        user={user}
        index={index}
        handleLogin={handleLogin}
        accessibilityLabel={`Usuário conectado: ${user.name}.`}
        accessibilityHint="Clique para se autenticar como este usuário."
      />
    ))}
  </View>
);
