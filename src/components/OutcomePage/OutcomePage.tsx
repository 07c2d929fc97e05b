import type { ComponentType, ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextProps,
  type TextStyle,
  useWindowDimensions,
} from 'react-native';
import { BusyButton } from '@/components/BusyButton';
import { Button, type ButtonProps } from '@/components/Button';
import type { HeaderProps } from '@/components/Header';
import type { IllustrationProps } from '@/components/illustrations';
import { Page } from '@/components/Page';
import { VornaText } from '@/components/VornaText';

interface OutcomePageProps {
  header?: HeaderProps;
  icon?: ReactNode;
  /** In place of the icon; it leaves the texts their room on a short screen. */
  illustration?: ComponentType<IllustrationProps>;
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  text?: string;
  /** "alert" has a failure read out at once. */
  textRole?: TextProps['accessibilityRole'];
  buttonLabel: string;
  onPress: () => void;
  isBusy?: boolean;
  /** Quieter ways on, below the button. */
  alternatives?: { label: string; onPress: () => void; variant?: ButtonProps['variant'] }[];
}

/** Tells in a whole screen how something stands or ended, and what to do next. */
export const OutcomePage = ({
  header,
  icon,
  illustration: Drawing,
  title,
  titleStyle,
  text,
  textRole,
  buttonLabel,
  onPress,
  isBusy = false,
  alternatives = [],
}: OutcomePageProps) => {
  const { height, fontScale } = useWindowDimensions();
  // On a short screen, or with large letters, the texts come first.
  const room = height / fontScale;
  const quieter = alternatives.map((alternative) => (
    <Button key={alternative.label} variant="terciary" fullWidth {...alternative} />
  ));
  return (
    <Page
      header={header}
      contentStyle={styles.message}
      footer={
        <>
          <BusyButton
            label={buttonLabel}
            busyLabel={buttonLabel}
            size="lg"
            fullWidth
            isBusy={isBusy}
            onPress={onPress}
          />
          {room >= 640 && quieter}
        </>
      }
    >
      {Drawing ? <Drawing width="100%" height={Math.min(270, room * 0.3)} /> : icon}
      <VornaText kind="title" centred style={[styles.title, titleStyle]}>
        {title}
      </VornaText>
      {text ? (
        <VornaText tone="quiet" centred accessibilityRole={textRole}>
          {text}
        </VornaText>
      ) : null}
      {room < 640 && quieter}
    </Page>
  );
};

const styles = StyleSheet.create({
  message: { alignItems: 'center', justifyContent: 'center', gap: 16 },
  title: { marginTop: 8 },
});
