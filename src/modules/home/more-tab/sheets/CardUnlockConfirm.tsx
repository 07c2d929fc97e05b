/*
 * Shows a sheet with a password field and hands the typed text to its owner, which does the
 * unlocking. The outer component holds only visibility, while the inner form holds the password
 * and pauses the session recording. Nothing here checks the password or closes the sheet after the
 * confirm button, so the owner decides both.
 */
import LockOpen from 'lucide-react-native/icons/lock-open';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import { usePasswordEye } from '@/components/PasswordToggle';
import { TextFieldCleanComponent } from '@/components/TextFieldCleanComponent';
import { TheText } from '@/components/TheText';
import { usePausedRecording } from '@/services/session-recording';
import { theme } from '@/theme';
import { SheetBody } from './SheetBody';
import { SheetTop } from './SheetTop';

interface CardUnlockConfirmProps {
  isVisible: boolean;
  setIsVisible: (isVisible: boolean) => void;
  handleCardUnlockConfirm: (password: string) => void;
}

/** Asks for the app's password before the card can be used again. */
export const CardUnlockConfirm = ({
  isVisible,
  setIsVisible,
  handleCardUnlockConfirm,
}: CardUnlockConfirmProps) => {
  const close = () => setIsVisible(false);
  return (
    <BottomSheet
      show={isVisible}
      onClose={close}
      customBehavior
      header={
        <View style={styles.header}>
          <SheetTop onClose={close}>
            <LockOpen size={44} color={theme.palette.success.dark} />
          </SheetTop>
        </View>
      }
    >
      <UnlockForm onCancel={close} handleCardUnlockConfirm={handleCardUnlockConfirm} />
    </BottomSheet>
  );
};

type UnlockFormProps = Pick<CardUnlockConfirmProps, 'handleCardUnlockConfirm'> & {
  onCancel: () => void;
};

/**
 * The state and the pause of the recording belong to this form rather than to the sheet around it,
 * so both follow the form's own mounting.
 */
const UnlockForm = ({ onCancel, handleCardUnlockConfirm }: UnlockFormProps) => {
  const [password, setPassword] = useState('');
  // Spread last on the field, so its props win over the ones written there.
  const eye = usePasswordEye();
  usePausedRecording();
  return (
    <SheetBody
      buttons={[
        {
          label: 'DESBLOQUEAR CARTÃO',
          testID: 'profile-screen-confirm-block-card-button',
          accessibilityLabel: 'Desbloquear cartão',
          // Reads the password of the latest render. An empty one is passed on too.
          onPress: () => handleCardUnlockConfirm(password),
        },
        { label: 'CANCELAR', onPress: onCancel },
      ]}
    >
      <TheText variant="h4">Informe a senha do app para desbloqueá-lo.</TheText>
      <TextFieldCleanComponent
        variant="outlined"
        placeholderFontColor={theme.palette.grey.dark}
        underlineColorFocus={theme.palette.primary.main}
        label="Senha"
        value={password}
        onChange={setPassword}
        maxLength={30}
        autocomplete="password"
        autoCorrect={false}
        autoCapitalize="none"
        {...eye}
      />
    </SheetBody>
  );
};

/**
 * The header lies outside SheetBody, so it repeats the body's side padding of 24 and its gap of
 * 16.
 */
const styles = StyleSheet.create({ header: { paddingHorizontal: 24, marginBottom: 16 } });
