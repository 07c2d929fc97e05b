/*
 * Puts the profile tab together and owns the state that decides which sheet lies over it. The
 * header, the settings and the links don't open anything themselves: their callbacks set the name
 * of a sheet, and the matching sheet is mounted below the scroll view. A confirmation in a sheet
 * then leads to the real action, such as locking the card, signing out or deleting the data. The
 * card's lock takes its state and its actions from useWalletCard.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LogoMark } from '@/components/Logo';
import { SafeArea, Screen } from '@/components/Screen';
import { TheText } from '@/components/TheText';
import { signOut } from '@/flows/sign-out';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useExclusive } from '@/services/exclusive';
import { useNavigation } from '@/services/navigation';
import { useDeletionRequest } from '@/services/profile';
import { useStatus } from '@/services/status';
import { allFirstLettersUpperCase, initials, shortName } from '@/services/text';
import { version } from '@/settings';
import { theme } from '@/theme';
import { Header } from './Header';
import { Link } from './Link';
import { SettingsList } from './SettingsList';
import { CardLockAsk } from './sheets/CardLockAsk';
import { CardUnlockAsk } from './sheets/CardUnlockAsk';
import { CardUnlockConfirm } from './sheets/CardUnlockConfirm';
import { ChangePicture } from './sheets/ChangePicture';
import { ChangeProfile } from './sheets/ChangeProfile';
import { ConfirmExit } from './sheets/ConfirmExit';
import { DeleteData } from './sheets/DeleteData';
import { SettingAccessOldInterface } from './sheets/SettingAccessOldInterface';
import { useEnableVornaInterface } from './useEnableVornaInterface';
import { useWalletCard } from './useWalletCard';

/**
 * One name at a time is kept in the state, so two sheets can't be open together. Undefined means
 * that none is.
 */
type Sheet =
  'picture' | 'profile' | 'exit' | 'deletion' | 'lock' | 'unlock' | 'password' | 'interface';

/** The last tab, with the person's name, the settings and the sign-out. */
export const MyProfile = () => {
  // `isBeneficiaryVorna` decides both about the link to the interface sheet and about the wallet
  // rows in SettingsList.
  const [{ beneficiary, company, isBeneficiaryVorna }] = useBeneficiaryService();
  const navigation = useNavigation();
  const { addError } = useStatus();
  const { handleChangeInterface } = useEnableVornaInterface();
  // The switch in the settings reports the present status. With true the "lock" sheet opens and
  // its confirmation calls `lock`. With false the "password" sheet opens, and the password entered
  // there goes to `unlock`.
  const { statusCard, lock, unlock } = useWalletCard();
  // Starts undefined, so the tab opens without a sheet.
  const [sheet, setSheet] = useState<Sheet>();
  /** Mounts a sheet only while it is open, so that its fields start empty. */
  const sheetProps = (name: Sheet) => ({
    isVisible: true,
    // True puts this sheet in place of whichever is open. False clears the state, which unmounts
    // the sheet.
    setIsVisible: (isVisible: boolean) => setSheet(isVisible ? name : undefined),
  });

  // The callback gets the latest state through the updater function, not the value from the render
  // in which it was created. If "deletion" is still open it closes. If "exit" has been opened
  // since, it stays.
  const [handleDeleteAccountData] = useDeletionRequest(() => {
    // The user may have opened another sheet meanwhile.
    setSheet((open) => (open === 'deletion' ? undefined : open));
  });
  // Signing out needs the navigation object because `signOut` is given the route "welcome" along
  // with it.
  const [handleLogout] = useExclusive(async () => {
    // A truthy result ends the work here. Otherwise the person stays on this tab and gets the
    // message below.
    if (await signOut('welcome', navigation)) return;
    addError({ message: 'Não foi possível sair. Tente novamente.' });
  });

  // Undefined while there is no person. The `?? ''` on the texts made from it turns a missing
  // result into an empty text for the header.
  const name = beneficiary.person?.name;
  return (
    <Screen fullScreen statusBarColor="transparent" bgcolor={theme.palette.background.paper}>
      <SafeArea>
        <ScrollView testID="profile-screen-scroll-view">
          <Header
            initials={initials(name) ?? ''}
            name={allFirstLettersUpperCase(shortName(name)) ?? ''}
            businessName={allFirstLettersUpperCase(company.businessName) ?? ''}
            setChangeProfileIsVisible={() => setSheet('profile')}
          />
          <SettingsList
            handleDeleteAccount={() => setSheet('deletion')}
            handleChangeStatusCard={(isActive) => setSheet(isActive ? 'lock' : 'password')}
            statusCard={statusCard}
            showVornaBenefits={isBeneficiaryVorna}
          />
          <View style={styles.links}>
            {isBeneficiaryVorna && (
              <Link
                label="Habilitar interface Vorna"
                testID="profile-screen-enable-inteface-button"
                accessibilityLabel="Habilitar/Desabilitar interface"
                onPress={() => setSheet('interface')}
              />
            )}
            <Link
              label="Termos de uso e política de privacidade"
              onPress={() => navigation.navigate('profile', { screen: 'profile/policy-privacy' })}
            />
            <Link
              label="Sair"
              testID="profile-screen-exit-button"
              accessibilityLabel="Sair do aplicativo"
              onPress={() => setSheet('exit')}
            />
          </View>
          <View style={styles.footer}>
            <LogoMark size={25} />
            <TheText variant="body2" color="darkgrey">{`Versão ${version}`}</TheText>
          </View>
        </ScrollView>
      </SafeArea>

      {sheet === 'lock' && (
        <CardLockAsk
          {...sheetProps('lock')}
          handleCardLockAsk={() => {
            // The sheet closes at once and doesn't wait for the result. `void` marks that the
            // promise is left to run on its own.
            setSheet(undefined);
            void lock();
          }}
        />
      )}
      {sheet === 'unlock' && (
        <CardUnlockAsk {...sheetProps('unlock')} handleCardUnlockAsk={() => setSheet('password')} />
      )}
      {sheet === 'password' && (
        <CardUnlockConfirm
          {...sheetProps('password')}
          handleCardUnlockConfirm={(password) => {
            // Closing unmounts the sheet and its field, but the password is already held by this
            // function's parameter, so `unlock` still gets it.
            setSheet(undefined);
            void unlock(password);
          }}
        />
      )}
      {sheet === 'picture' && <ChangePicture {...sheetProps('picture')} />}
      {sheet === 'profile' && <ChangeProfile {...sheetProps('profile')} />}
      {sheet === 'exit' && <ConfirmExit {...sheetProps('exit')} handleLogout={handleLogout} />}
      {sheet === 'deletion' && (
        <DeleteData {...sheetProps('deletion')} handleDeleteAccountData={handleDeleteAccountData} />
      )}
      {sheet === 'interface' && (
        <SettingAccessOldInterface
          {...sheetProps('interface')}
          handleChange={handleChangeInterface}
        />
      )}
    </Screen>
  );
};

/**
 * The links and the footer share the side padding of 24 with the header.
 */
const styles = StyleSheet.create({
  links: { paddingHorizontal: 24, paddingTop: 16 },
  footer: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 24 },
});
