/*
 * Draws a coloured card with an icon, an optional title and a text, all taken from a table by
 * `typeCard`. A name that the table lacks gets a plain red card without words, so an unexpected
 * value still renders. The caller can put its own element in place of the text, while the colours,
 * the icon and the title still follow the type.
 */
import CircleX from 'lucide-react-native/icons/circle-x';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

interface WarningCardLoginProps {
  /**
   * `string & {}` accepts any text and still lets the editor suggest the three known names; a
   * plain `string` would swallow them.
   */
  typeCard?: keyof typeof looks | (string & {});
  /** Shown in place of the card's own text. */
  textElement?: ReactNode;
}

/** Tells how many of the three attempts to sign in are used, or that the account is blocked. */
export const WarningCardLogin = ({ typeCard = 'warning', textElement }: WarningCardLoginProps) => {
  // The check comes first because `looks` has no entry for other names, and destructuring
  // undefined would throw.
  const { ground, Icon, color, title, text } = isKnown(typeCard) ? looks[typeCard] : unknown;
  return (
    <View style={[styles.card, { backgroundColor: ground }]}>
      <View style={styles.line}>
        <View>
          <Icon size={24} color={color} />
        </View>
        <View style={styles.texts}>
          {title && (
            <VornaText kind="action" style={styles.title}>
              {title}
            </VornaText>
          )}
          {textElement ?? (
            <VornaText kind="secondary" style={styles.text}>
              {text}
            </VornaText>
          )}
        </View>
      </View>
    </View>
  );
};

/**
 * `title` is optional, and the card leaves its line out when there is none. `text` is required, so
 * a look without words has to say so with an empty text.
 */
type Look = {
  ground: string;
  /**
   * The type of one icon stands for them all, as the icons of this library share the same
   * component type.
   */
  Icon: typeof CircleX;
  color: string;
  title?: string;
  text: string;
};

/**
 * The part that 'warning' and 'try' have in common, so the two attempts differ only in their text.
 */
const attempt = { ground: '#FEF4E6', Icon: TriangleAlert, color: '#F79009' };
/**
 * Both the fallback for other names and the base of 'error', which adds a title and replaces the
 * empty text. It must be declared above `looks`, which spreads it as the module loads.
 */
const unknown: Look = { ground: '#FEECEB', Icon: CircleX, color: '#F04438', text: '' };

/**
 * `Record` makes the compiler ask for an entry for each of the three names, and the props take
 * their known names from here.
 */
const looks: Record<'warning' | 'try' | 'error', Look> = {
  warning: {
    ...attempt,
    text: 'Você já realizou 2 tentativas incorretas, se errar novamente seu acesso será bloqueado. Caso não lembre sua senha ou usuário, clique em Esqueci a senha.',
  },
  try: { ...attempt, text: 'Credenciais inválidas, tente novamente - tentativa 1 de 3' },
  error: {
    ...unknown,
    title: 'Acesso bloqueado',
    text: 'Entre em contato com nosso atendimento para mais informações.',
  },
};

/**
 * Being a type guard, it narrows the text to a key of `looks`, without which the lookup in the
 * component wouldn't compile.
 */
const isKnown = (type: string): type is keyof typeof looks => type in looks;

const { palette, space } = theme.v2;

/**
 * `maxWidth` keeps the line at 250 at most while the card takes the full width, and `flexShrink`
 * lets the texts wrap beside the icon.
 */
const styles = StyleSheet.create({
  card: { width: '100%', alignItems: 'center', padding: space.md, borderRadius: 12 },
  line: { flexDirection: 'row', gap: space.xs, maxWidth: 250 },
  texts: { flexShrink: 1 },
  title: { color: palette.neutral[950] },
  text: { color: palette.neutral[800] },
});
