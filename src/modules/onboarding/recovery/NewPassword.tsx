/*
 * Lays out a title, a short instruction and the password form on one page. It holds no state and
 * does no navigation itself; typing, checking and sending belong to `InputPasswordChange`.
 */
import { StyleSheet } from 'react-native';
import { Hr } from '@/components/Hr';
import { Page } from '@/components/Page';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import { InputPasswordChange } from './InputPasswordChange';

/** Sets a new password after the person's face was recognised. */
export const NewPassword = () => (
  <Page contentStyle={styles.content}>
    <Hr />
    <VornaText kind="title" style={styles.title}>
      Crie uma nova senha
    </VornaText>
    <VornaText accessibilityLabel={DESCRIPTION.replace(/\.$/, '')}>{DESCRIPTION}</VornaText>
    <InputPasswordChange />
  </Page>
);

/**
 * The screen reader label is this text without its final full stop, cut off by the pattern `\.$`.
 */
const DESCRIPTION =
  'Siga as instruções para criar uma senha de acesso segura e deixar sua conta protegida.';

const styles = StyleSheet.create({
  content: { gap: theme.v2.space.md, paddingTop: 35 },
  title: { fontSize: 24, lineHeight: 30 },
});
