/*
 * Draws the menu of the account as a list of rows and keeps track of the sheet that is open above
 * it. The rows from `useSettings` depend on the person, while those for deletion, exit and the
 * version are fixed. A press on a row from `useSettings` is logged first and then opens its
 * screen, except that the cards wait for the password check. When the tab gets the focus, the
 * cards of a person with the wallet are asked for again, which keeps the row for activation
 * current.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import LogOut from 'lucide-react-native/icons/log-out';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Page } from '@/components/Page';
import { SettingListItem } from '@/components/SettingListItem';
import { VornaText } from '@/components/VornaText';
import { BottomSheetPasswordValidation } from '@/flows/password-check';
import { SettingConfirmExit, signOut } from '@/flows/sign-out';
import { logEvent } from '@/services/analytics';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useFocusEffect, useNavigation } from '@/services/navigation';
import { useCardsByAccountHolder } from '@/services/wallet';
import { version } from '@/settings';
import { theme } from '@/theme';
import { Icons } from './Icons';
import { type SettingRow, targetOf } from './moreConfig';
import { SettingDeleteData } from './SettingDeleteData';
import { useSettings } from './useSettings';

const { palette, border, space } = theme.v2;

/** The home's last tab: the menu of the account, and the sign-out. */
export const MoreMainScreen = () => {
  const [{ isBeneficiaryVorna }] = useBeneficiaryService();
  const { hasCardToActivate, getCardsByHolder } = useCardsByAccountHolder();
  const navigation = useNavigation();
  const settings = useSettings();
  // One value serves all sheets, so at most one is open, and undefined means none. If 'exit' is
  // open and the deletion sheet reports that it closes, `show('deletion')(false)` finds that
  // 'exit' is not 'deletion' and leaves it in place.
  const [sheet, setSheet] = useState<'cards' | 'deletion' | 'exit'>();
  // A sheet closes only itself, because the user may have opened another one meanwhile.
  const show = (name: typeof sheet) => (isVisible: boolean) =>
    setSheet((open) => (isVisible ? name : open === name ? undefined : open));

  // Updates the entry for the activation of cards, which may have changed meanwhile.
  useFocusEffect(
    useCallback(() => {
      // Without the wallet benefit no request is sent. `useCallback` keeps the function the same
      // between renders, so that a render alone does not start the request again.
      if (isBeneficiaryVorna) getCardsByHolder();
    }, [isBeneficiaryVorna, getCardsByHolder]),
  );

  const open = (row: SettingRow) => {
    logEvent('select_content', {
      content_type: 'menu_item',
      item_redirect_route: row.redirect,
      item_name: row.label,
    });
    // The screen of the cards opens only from the confirmation of the password sheet below. The
    // type of `redirect` makes the compiler reject a name here that no row can have.
    if (row.redirect === 'more/my-cards') return setSheet('cards');
    navigation.navigate(...targetOf(row));
  };

  // The password sheet is mounted only while it is open, so each opening starts with fresh state.
  // The sheets for deletion and exit stay mounted and are told whether to show, so the state of a
  // deletion request outlives the closing of its sheet.
  return (
    <Page contentStyle={styles.content}>
      <View style={styles.title}>
        <VornaText
          kind="title"
          accessibilityLabel="Mais"
          accessibilityHint="Tela Mais com opções de perfil"
        >
          Mais
        </VornaText>
      </View>
      {hasCardToActivate && (
        <SettingListItem
          label="Ativar cartão"
          description="Ative agora seu cartão para aproveitar seus benefícios"
          leftContent={<CircleCheck size={24} color={palette.primaryVorna.key} />}
          customBgColor={palette.primaryVorna[100]}
          onPress={() => navigation.navigate('more', { screen: 'more/card-activation-onboarding' })}
        />
      )}
      {settings.map((row) => {
        const Icon = Icons[row.iconName];
        return (
          <SettingListItem
            key={row.redirect}
            label={row.label}
            description={row.description}
            leftContent={<Icon size={24} color={palette.neutral[900]} />}
            onPress={() => open(row)}
          />
        );
      })}
      <SettingListItem
        label="Excluir conta"
        leftContent={<Trash2 size={24} color={palette.neutral[900]} />}
        {...plain}
        onPress={() => setSheet('deletion')}
      />
      <SettingListItem
        label="Sair"
        leftContent={<LogOut size={24} color={palette.neutral[900]} />}
        {...plain}
        onPress={() => setSheet('exit')}
      />
      <SettingListItem description={`Versão ${version}`} disabled {...plain} />

      {sheet === 'cards' && (
        <BottomSheetPasswordValidation
          isVisible
          setIsVisible={show('cards')}
          title="Meus cartões"
          titleAccessibilityLabel="Meus cartões"
          handleOnPressCancel={() => setSheet(undefined)}
          handleOnPressConfirm={() => {
            navigation.navigate('more', { screen: 'more/my-cards' });
            setSheet(undefined);
          }}
        />
      )}
      <SettingDeleteData isVisible={sheet === 'deletion'} setIsVisible={show('deletion')} />
      <SettingConfirmExit
        isVisible={sheet === 'exit'}
        setIsVisible={show('exit')}
        handleLogout={() => signOut('welcome', navigation)}
      />
    </Page>
  );
};

/** For rows that open no screen: without line and arrow. */
const plain = { showBorderBottom: false, customPaddingVertical: 16, rightContent: <View /> };

/**
 * The content has no padding of its own, so that the line under the title can reach both edges.
 * The title brings its own padding instead.
 */
const styles = StyleSheet.create({
  content: { padding: 0, paddingBottom: space.lg },
  title: {
    paddingVertical: space.lg,
    paddingHorizontal: space.lg,
    borderBottomWidth: border.width.hairline,
    borderBottomColor: palette.neutral[200],
  },
});
