/*
 * Shows a greeting and a list of entries, each of which navigates to another part of the app.
 * Which entries appear depends on the signed-in person: the token needs a permission, and three
 * card functions need a Vorna beneficiary. The beneficiary's name and active card also fill the
 * title and one description, with neutral texts until they are known.
 */
import CreditCard from 'lucide-react-native/icons/credit-card';
import KeyRound from 'lucide-react-native/icons/key-round';
import MapPin from 'lucide-react-native/icons/map-pin';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import Smartphone from 'lucide-react-native/icons/smartphone';
import WalletCards from 'lucide-react-native/icons/wallet-cards';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PageTitle } from '@/components/PageTitle';
import { useOpenPushTarget } from '@/flows/push-target';
import { MODULE } from '@/routes';
import { onShortcutPress } from '@/services/analytics';
import {
  getBeneficiaryFirstName,
  getCardLastNumbers,
  IsAllowedToUseToken,
  useBeneficiaryService,
} from '@/services/beneficiary';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { HomeEntry } from './HomeEntry';

/** What the old interface offers of cards and pharmacies. */
export const HomeScreen = () => {
  const { navigate } = useNavigation();
  const [{ beneficiary, isBeneficiaryVorna }] = useBeneficiaryService();
  const hasToken = IsAllowedToUseToken();
  // The hook gets false as long as no beneficiary with an id is loaded.
  useOpenPushTarget(Boolean(beneficiary.id));

  // Reports the press to analytics before it navigates. The other entries here just navigate.
  const openToken = () => {
    onShortcutPress({ goTo: 'token' });
    navigate('token');
  };
  // Activating a card and changing its password share one screen. The type in the parameters tells
  // it which of the two is wanted, so both values must stay in step with what that screen expects.
  const editCard = (type: 'activate-card' | 'change-password-card') =>
    navigate(MODULE.PROFILE, { screen: 'profile/change-password-card', params: { type } });

  // An empty or missing first name gives "Olá" alone, without a dangling comma.
  const firstName = getBeneficiaryFirstName(beneficiary.person?.name);
  // With the last digits 1234 the entry says "Cartão com final 1234". Without a number it speaks
  // of the family's cards instead.
  const lastNumbers = getCardLastNumbers(beneficiary.activeCard?.number);
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <PageTitle back safeArea label={firstName ? `Olá, ${firstName}` : 'Olá'} />
      <View style={styles.entries}>
        {hasToken && (
          <HomeEntry
            Icon={ShieldCheck}
            title="Token"
            description="Veja o código da sua compra"
            onPress={openToken}
          />
        )}
        <HomeEntry
          Icon={WalletCards}
          title="Meus cartões"
          description={lastNumbers ? `Cartão com final ${lastNumbers}` : 'Os cartões da família'}
          onPress={() => navigate('cards')}
        />
        <HomeEntry
          Icon={MapPin}
          title="Rede credenciada"
          description="Encontre farmácias perto de você"
          accessibilityLabel="Buscar Credenciados"
          onPress={() => navigate(MODULE.AUTHORIZED_NETWORK)}
        />
        {isBeneficiaryVorna && (
          <>
            <HomeEntry
              Icon={Smartphone}
              title="Cartão virtual"
              description="Veja aqui o seu cartão virtual"
              onPress={() => navigate('cards', { screen: 'cards/virtual-card' })}
            />
            <HomeEntry
              Icon={CreditCard}
              title="Ativar cartão"
              description="Ative o seu cartão"
              onPress={() => editCard('activate-card')}
            />
            <HomeEntry
              Icon={KeyRound}
              title="Trocar senha do cartão"
              description="Troque a senha do seu cartão"
              onPress={() => editCard('change-password-card')}
            />
          </>
        )}
      </View>
    </ScrollView>
  );
};

/**
 * The content's bottom padding keeps the last entry clear of the edge when the list is scrolled to
 * its end.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.palette.background.default },
  content: { paddingHorizontal: 24, paddingBottom: 32 },
  entries: { gap: 12 },
});
