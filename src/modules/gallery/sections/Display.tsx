/*
 * Shows the components for people, benefits, shortcuts and settings with sample data, so that
 * their variants can be compared on one screen. It keeps no state and passes no handlers. Several
 * components appear twice on purpose of contrast: shortcuts with data and while loading, and a
 * skeleton while loading and with its content.
 */
import Bell from 'lucide-react-native/icons/bell';
import CreditCard from 'lucide-react-native/icons/credit-card';
import Pill from 'lucide-react-native/icons/pill';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/Avatar';
import { BenefitIcon } from '@/components/BenefitIcon';
import { Hr } from '@/components/Hr';
import { RNCard } from '@/components/RNCard';
import { SettingListItem } from '@/components/SettingListItem';
import { Shortcuts } from '@/components/Shortcuts';
import { SkeletonContent } from '@/components/SkeletonContent';
import { TheText } from '@/components/TheText';
import { EXTRACT_MODEL } from '@/modules/extract/constants';
import { useTheme } from '@/theme';

/** People, benefits, shortcuts and rows. */
export const Display = () => {
  const { v2 } = useTheme();
  // The third avatar takes both its text and its background from `primaryVorna`, which shows the
  // custom colours at work. The two brand palettes colour the first two shortcuts; the third has
  // neither icon nor colour.
  const { neutral, primaryVorna, secondaryBrand, terciaryBrand } = v2.palette;
  // There is one benefit icon for each value of `EXTRACT_MODEL`, so a new model appears here by
  // itself. Two more follow, one without a model and one with 'OTHER'. In the skeleton, the nested
  // row is a circle, as its radius of 20 is half of its side of 40, and a bar beside it: 40 + 12 +
  // 160 = 212 wide.
  return (
    <View style={styles.list}>
      <View style={styles.row}>
        <Avatar size="small-medium" label="MA" />
        <Avatar size="medium" label="JS" color="primary" bRadius={30} />
        <Avatar
          label="AB"
          bRadius={36}
          customTextColor={primaryVorna.key}
          customBackgroundColor={primaryVorna[950]}
        />
      </View>
      <View style={styles.row}>
        {Object.values(EXTRACT_MODEL).map((model) => (
          <BenefitIcon key={model} model={model} />
        ))}
        <BenefitIcon size="small" />
        <BenefitIcon model="OTHER" />
      </View>
      <Hr />
      <Shortcuts
        data={[
          {
            label: 'Cartões',
            icon: <CreditCard size={32} color={neutral[950]} />,
            bgColor: terciaryBrand[200],
            isActive: true,
          },
          {
            label: 'Comprar medicamentos com desconto',
            icon: <Pill size={32} color={neutral[950]} />,
            bgColor: secondaryBrand[100],
            isActive: true,
          },
          { label: 'Rede credenciada', isActive: true },
        ]}
      />
      <Shortcuts isLoading />
      <RNCard raised={0} style={styles.card}>
        <SkeletonContent
          isLoading
          layout={[
            { width: 120, height: 16 },
            { width: '100%', height: 32, marginTop: 12 },
            {
              flexDirection: 'row',
              marginTop: 12,
              children: [
                { width: 40, height: 40, borderRadius: 20 },
                { width: 160, height: 16, marginLeft: 12, alignSelf: 'center' },
              ],
            },
          ]}
        />
        <SkeletonContent isLoading={false}>
          <TheText>O conteúdo já carregado</TheText>
        </SkeletonContent>
      </RNCard>
      <View>
        <SettingListItem
          leftContent={<Bell size={24} color={neutral[950]} />}
          label="Notificações"
          description="Avisos sobre seu saldo, seus pedidos e as novidades dos seus benefícios"
        />
        <SettingListItem label="Versão do aplicativo" rightContent={<TheText>6.0.0</TheText>} />
        <SettingListItem label="Sair da conta" showBorderBottom={false} />
      </View>
    </View>
  );
};

/**
 * Rows wrap, so avatars and icons continue on a new line on narrow screens.
 */
const styles = StyleSheet.create({
  list: { gap: 24 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  card: { padding: 16 },
});
