/*
 * Shows the components that present content: avatars, the grid, benefit icons, shortcuts, cards,
 * placeholders and rows of settings. It keeps no state, and the press handlers it passes do
 * nothing, so a sample changes only if its code or the theme does. The one list not written out
 * here is that of the benefit icons, which comes from `EXTRACT_MODEL`: a model added there appears
 * here without a change.
 */
import Bell from 'lucide-react-native/icons/bell';
import CreditCard from 'lucide-react-native/icons/credit-card';
import Pill from 'lucide-react-native/icons/pill';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/Avatar';
import { BenefitIcon } from '@/components/BenefitIcon';
import { Col, Row } from '@/components/Grid';
import { Hr } from '@/components/Hr';
import { RNCard } from '@/components/RNCard';
import { SettingListItem } from '@/components/SettingListItem';
import { Shortcuts } from '@/components/Shortcuts';
import { SkeletonContent } from '@/components/SkeletonContent';
import { TheText } from '@/components/TheText';
import { EXTRACT_MODEL } from '@/services/benefits';
import { theme } from '@/theme';
import { Specimen } from '../Specimen';

/**
 * The values of `EXTRACT_MODEL` also serve as keys, so they must differ. After them come an icon
 * without a model and one with 'OTHER', for the cases outside that list. In the grid, 8 + 4 = 12
 * fills a row, and the column without a width has the next line to itself, as its label says. The
 * placeholder's layout nests through `children`: two bars, then a row with a block of 40 by 40,
 * which a radius of 20, half its side, makes a circle. The card after it has finished loading and
 * holds real content.
 */
export const Display = () => (
  <>
    <Specimen name="Avatar">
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
    </Specimen>
    <Specimen name="Row, Col">
      <Row>
        <Col xs={8}>
          <TheText>Oito de doze</TheText>
        </Col>
        <Col xs={4}>
          <TheText align="right">Quatro</TheText>
        </Col>
        <Col>
          <TheText>A linha inteira</TheText>
        </Col>
      </Row>
    </Specimen>
    <Specimen name="BenefitIcon">
      <View style={styles.row}>
        {Object.values(EXTRACT_MODEL).map((model) => (
          <BenefitIcon key={model} model={model} />
        ))}
        <BenefitIcon size="small" />
        <BenefitIcon model="OTHER" />
      </View>
    </Specimen>
    <Specimen name="Shortcuts" flush>
      <View style={styles.shortcuts}>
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
      </View>
    </Specimen>
    <Specimen name="RNCard · SkeletonContent" background={theme.palette.background.default}>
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
      </RNCard>
      <RNCard raised={0} style={styles.card}>
        <SkeletonContent isLoading={false}>
          <TheText>O conteúdo já carregado</TheText>
        </SkeletonContent>
      </RNCard>
    </Specimen>
    <Specimen name="Hr">
      <Hr />
    </Specimen>
    <Specimen name="SettingListItem" flush>
      <SettingListItem
        leftContent={<Bell size={24} color={neutral[950]} />}
        label="Notificações"
        description="Avisos sobre seu saldo, seus pedidos e as novidades dos seus benefícios"
        onPress={() => undefined}
      />
      <SettingListItem label="Versão do aplicativo" rightContent={<TheText>6.0.0</TheText>} />
      <SettingListItem label="Sair da conta" showBorderBottom={false} onPress={() => undefined} />
    </Specimen>
  </>
);

/**
 * `Display` stands above this line but uses these colours only when it renders, after the module
 * has loaded. Calling it while the module is still loading would fail.
 */
const { neutral, primaryVorna, secondaryBrand, terciaryBrand } = theme.v2.palette;

/**
 * `flexWrap` lets avatars and icons continue on a new line when the row is too narrow, and
 * `alignItems` centres those of different sizes on each line. The shortcuts have padding only
 * above and below, because their specimen is `flush` and adds none.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  shortcuts: { gap: 24, paddingVertical: 16 },
  card: { padding: 16 },
});
