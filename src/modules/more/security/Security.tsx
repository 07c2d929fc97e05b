/*
 * Shows two settings: a row that leads to the password change, and a switch for biometrics. The
 * switch follows local state, which is filled once from the stored setting and from then on by the
 * user's presses. Each press updates the state first and then passes the wish to `switchBiometry`.
 */
import Fingerprint from 'lucide-react-native/icons/fingerprint-pattern';
import KeyRound from 'lucide-react-native/icons/key-round';
import { useEffect, useState } from 'react';
import { Page } from '@/components/Page';
import { SettingListItem } from '@/components/SettingListItem';
import { Toggle } from '@/components/Toggle';
import { isBiometrySwitchedOn, switchBiometry } from '@/services/biometrics';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';

/** Lets the user change the app's password, and switch on biometrics for the sign-in. */
export const Security = () => {
  const { navigate } = useNavigation();
  // Undefined means that neither the stored value nor a press has arrived yet. The switch shows
  // this as off, but the effect below needs to tell it apart from a real `false`.
  const [isOn, setIsOn] = useState<boolean>();

  useEffect(() => {
    // If the user has already pressed the switch, the stored value is out of date.
    isBiometrySwitchedOn().then(
      (stored) => setIsOn((pressed) => pressed ?? stored),
      () => undefined,
    );
  }, []);

  const change = (isWanted: boolean) => {
    setIsOn(isWanted);
    switchBiometry(isWanted).catch(() => undefined);
  };

  return (
    <Page
      header={{
        title: 'Segurança',
        titleAccessibilityHint: 'Tela de segurança',
      }}
      contentStyle={{ padding: 0 }}
    >
      <SettingListItem
        leftContent={<KeyRound size={24} color={neutral[900]} />}
        label="Senha do aplicativo"
        onPress={() => navigate('more/change-password')}
      />
      <SettingListItem
        leftContent={<Fingerprint size={24} color={neutral[900]} />}
        label="Biometria"
        description="Acessar o aplicativo utilizando digitais ou reconhecimento facial"
        accessible={false}
        rightContent={
          <Toggle accessibilityLabel="Biometria" value={isOn ?? false} onValueChange={change} />
        }
      />
    </Page>
  );
};

/**
 * Declared after the component that uses it. This works because the component's body runs only
 * once the module has been evaluated.
 */
const { neutral } = theme.v2.palette;
