/*
 * Shows the components that tell a person how something went, from whole-page messages down to a
 * small box and a card-sized error. The page-like samples are flush and get a fixed height,
 * because they are previewed inside a scrolling list of specimens and not on a screen of their
 * own. Nothing here changes state; the buttons can be pressed without effect.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { BalanceCardError } from '@/components/BalanceCardError';
import { GeneralError } from '@/components/GeneralError';
import { SuccessIcon } from '@/components/icons';
import { GirlChecked } from '@/components/illustrations';
import { MessageBox } from '@/components/MessageBox';
import { MessageScreen } from '@/components/MessageScreen';
import { OutcomePage } from '@/components/OutcomePage';
import { Specimen } from '../Specimen';

/**
 * One shared handler that does nothing, so the samples can show their buttons without leaving the
 * gallery. It stands at module level and keeps the same identity between renders.
 */
const nothing = () => undefined;

/**
 * MessageScreen is shown with its three actions at once, each a handler paired with its own
 * message prop. The MessageBox samples cover the types success, cancel and warn, the last one also
 * in the large size.
 */
export const Messages = () => (
  <>
    <Specimen name="GeneralError" flush height={760}>
      <GeneralError goBackTo={nothing} />
    </Specimen>
    <Specimen name="MessageScreen · três ações" flush height={760}>
      <MessageScreen
        svg={<GirlChecked width={360} height={270} />}
        title="Confirme seu e-mail"
        message="Enviamos um link de confirmação para maria@exemplo.com.br."
        mainAction={nothing}
        mainActionMessage="Já confirmei"
        secondaryAction={nothing}
        secondaryActionMessage="Reenviar e-mail"
        tertiaryAction={nothing}
        tertiaryActionMessage="Trocar e-mail"
      />
    </Specimen>
    <Specimen name="OutcomePage" flush height={560}>
      <OutcomePage
        icon={<SuccessIcon />}
        title="Tudo certo!"
        text="Sua conta foi desbloqueada e você já pode entrar."
        buttonLabel="Entrar"
        onPress={nothing}
      />
    </Specimen>
    <Specimen name="MessageBox">
      <MessageBox type="success" variant="body1" text="Você pode comprar esse produto." />
      <MessageBox type="cancel" variant="body1" text="Você não pode comprar esse produto." />
      <MessageBox type="warn" size="large" variant="body1" text="O preço pode variar." />
    </Specimen>
    <Specimen name="BalanceCardError">
      <BalanceCardError
        icon={<CircleAlert size={20} color="#688293" />}
        title="Algo deu errado"
        description="Aguarde um pouco e tente novamente"
        size={1}
      />
    </Specimen>
  </>
);
