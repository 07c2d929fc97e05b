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
  /** Shown in place of the icon. It gets smaller on short screens, so that the texts fit. */
  illustration?: ComponentType<IllustrationProps>;
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  text?: string;
  /** With "alert" screen readers say the text at once, for failures. */
  textRole?: TextProps['accessibilityRole'];
  buttonLabel: string;
  onPress: () => void;
  isBusy?: boolean;
  /** Less important actions, below the button. */
  alternatives?: { label: string; onPress: () => void; variant?: ButtonProps['variant'] }[];
}

/** A whole screen that says how something has ended, and what the user can do next. */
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
  // On short screens and with large letters the picture gets less room than the texts.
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
