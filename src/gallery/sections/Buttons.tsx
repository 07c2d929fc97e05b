/*
 * Shows the button components in their variants, sizes and states. Lists of variants, colours and
 * looks are mapped to samples, so a new entry in a list brings its samples without more markup.
 * The samples are for looking at: the only press handler passed here does nothing, and the busy
 * and loading states are fixed.
 */
import Heart from 'lucide-react-native/icons/heart';
import { BackButton } from '@/components/BackButton';
import { BusyButton } from '@/components/BusyButton';
import { Button, type ButtonVariant } from '@/components/Button';
import { TheButton } from '@/components/TheButton';
import { Specimen } from '../Specimen';

/**
 * Each entry gives one specimen with an enabled and a disabled button. The type rejects an unknown
 * name but doesn't notice a missing one, so a variant added to `ButtonVariant` must be added here
 * by hand.
 */
const variants: ButtonVariant[] = [
  'primary',
  'secondary',
  'secondaryVorna',
  'terciary',
  'terciaryBlack',
  'option',
  'danger',
];
/**
 * `as const` keeps the exact names; without it they would widen to `string`, which a property that
 * accepts only certain names refuses.
 */
const colors = ['default', 'accent', 'primary', 'secondary', 'white'] as const;
/**
 * Each look is shown in the five colours, then disabled and loading in 'primary'. That makes 5 + 2
 * = 7 buttons in a specimen and 3 × 7 = 21 in all.
 */
const looks = ['contained', 'outlined', 'text'] as const;

/**
 * The long labels show what a button does with a text that may not fit on one line.
 */
export const Buttons = () => (
  <>
    {variants.map((variant) => (
      <Specimen key={variant} name={`Button · ${variant}`}>
        <Button variant={variant} label="Continuar" />
        <Button variant={variant} label="Continuar" disabled />
      </Specimen>
    ))}
    <Specimen name="Button · lg, texto longo, descrição, ícone">
      <Button size="lg" label="Avançar" />
      <Button label="Quero receber as informações do meu benefício por e-mail" />
      <Button
        variant="option"
        label="Farmácia"
        description="Compre medicamentos com o seu benefício"
        icon={<Heart size={20} />}
      />
      <Button label="Desbloquear cartão" description="Leva até um minuto" />
    </Specimen>
    <Specimen name="BusyButton">
      <BusyButton label="Entrar" busyLabel="Entrando…" isBusy={false} />
      <BusyButton label="Entrar" busyLabel="Entrando…" isBusy />
    </Specimen>
    {looks.map((variant) => (
      <Specimen key={variant} name={`TheButton · ${variant}`} background="#F5F6F6">
        {colors.map((color) => (
          <TheButton key={color} variant={variant} color={color} fullWidth>
            {color}
          </TheButton>
        ))}
        <TheButton variant={variant} color="primary" fullWidth disabled>
          Desabilitado
        </TheButton>
        <TheButton variant={variant} color="primary" fullWidth loading>
          Enviando
        </TheButton>
      </Specimen>
    ))}
    <Specimen name="TheButton · tamanhos">
      <TheButton color="primary" size="small">
        small
      </TheButton>
      <TheButton color="primary" size="medium">
        medium
      </TheButton>
      <TheButton color="primary" size="large">
        large
      </TheButton>
      <TheButton color="primary" size="xl">
        xl
      </TheButton>
      <TheButton color="primary" newButton newLarge uppercase={false} fullWidth>
        newLarge
      </TheButton>
      <TheButton color="primary" fullWidth>
        Confirmar o endereço de e-mail e continuar o cadastro
      </TheButton>
    </Specimen>
    <Specimen name="BackButton">
      <BackButton onPress={() => undefined} align="flex-start" leftMargin={false} />
    </Specimen>
  </>
);
