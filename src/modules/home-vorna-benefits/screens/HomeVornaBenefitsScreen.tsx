import LogOut from 'lucide-react-native/icons/log-out';
import { useEffect, useState } from 'react';
import {
  BackHandler,
  Pressable,
  ScrollView,
  StatusBar,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useOpenPushTarget } from '@/flows/push-target';
import { SettingConfirmExit } from '@/flows/sign-out';
import { InterceptorLiveness } from '@/modules/interceptationLiveness';
import { getBeneficiaryFirstName, useBeneficiaryService } from '@/services/beneficiary';
import { useIsFocused } from '@/services/navigation';
import { allFirstLettersUpperCase } from '@/services/text';
import { theme } from '@/theme';
import { BenefitCard } from '../components/BenefitCard';

import { useLogout } from '../hooks/useLogout';

const { border, font, palette } = theme.v2;

export const HomeVornaBenefitsScreen = () => {
  const [{ beneficiary, company }] = useBeneficiaryService();
  const { top, bottom } = useSafeAreaInsets();
  const [isExitVisible, setIsExitVisible] = useState(false);
  const handleLogout = useLogout();
  const isFocused = useIsFocused();
  useOpenPushTarget(Boolean(beneficiary?.id));

  // Other screens open above this one, and have their own way back and their own colours.
  useEffect(() => {
    if (!isFocused) return undefined;
    const ask = () => {
      setIsExitVisible(true);
      return true;
    };
    const subscription = BackHandler.addEventListener('hardwareBackPress', ask);
    return () => subscription.remove();
  }, [isFocused]);

  const name = allFirstLettersUpperCase(beneficiary?.person?.name);
  const companyName = allFirstLettersUpperCase(company?.businessName || company?.name);

  return (
    <ScrollView style={styles.screen} contentContainerStyle={{ paddingBottom: bottom + 24 }}>
      {isFocused && <StatusBar barStyle="light-content" />}
      <View style={[styles.top, { paddingTop: top + 20 }]}>
        <View style={styles.greeting}>
          <Text style={styles.hello}>Olá,</Text>
          <Text style={styles.name} accessibilityRole="header" numberOfLines={1}>
            {getBeneficiaryFirstName(name)}
          </Text>
        </View>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Sair"
          accessibilityHint="Irá perguntar se você deseja sair do aplicativo"
          onPress={() => setIsExitVisible(true)}
          style={({ pressed }) => [styles.exit, pressed && styles.pressed]}
        >
          <LogOut size={22} color={palette.neutral.white} />
        </Pressable>
      </View>
      <View style={styles.content}>
        <BenefitCard name={name} company={companyName} number={beneficiary?.activeCard?.number} />
        <View style={styles.company}>
          <Text style={styles.label}>Seu benefício é oferecido por</Text>
          <Text style={styles.companyName}>{companyName}</Text>
        </View>
      </View>
      <InterceptorLiveness beneficiary={beneficiary} />
      <SettingConfirmExit
        isVisible={isExitVisible}
        setIsVisible={setIsExitVisible}
        handleLogout={handleLogout}
      />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.neutral[50] },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 24,
    paddingBottom: 112,
    borderBottomLeftRadius: border.radius.xl,
    borderBottomRightRadius: border.radius.xl,
    backgroundColor: palette.primaryVorna.key,
  },
  greeting: { flex: 1 },
  hello: {
    fontFamily: font.family.regular,
    fontSize: font.size.body,
    lineHeight: 22,
    color: palette.primaryVorna[100],
  },
  name: {
    fontFamily: font.family.ubuntu.bold,
    fontSize: font.size.title2,
    lineHeight: 36,
    color: palette.neutral.white,
  },
  exit: {
    width: 48,
    height: 48,
    borderRadius: border.radius.max,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.primaryVorna[500],
  },
  pressed: { opacity: 0.7 },
  content: { marginTop: -88, paddingHorizontal: 24, gap: 16 },
  company: {
    padding: 20,
    borderRadius: border.radius.md,
    backgroundColor: palette.neutral.white,
    gap: 4,
  },
  label: {
    fontFamily: font.family.regular,
    fontSize: font.size.bodySm,
    lineHeight: 20,
    color: palette.neutral[600],
  },
  companyName: {
    fontFamily: font.family.medium,
    fontSize: font.size.title4,
    lineHeight: 26,
    color: palette.neutral[950],
  },
});
