/*
 * Builds one page of samples for `TheText` and `HtmlText`, each inside a named `Specimen`. Two
 * constant lists drive the repetition: each variant gets a specimen of its own, while the colours
 * share a single one. Weights, long paragraphs, underlining and truncation are written out by
 * hand. The component takes no props and keeps no state, so what it shows depends on these
 * constants and the components it renders.
 */
import { HtmlText } from '@/components/HtmlText';
import { TheText } from '@/components/TheText';
import { Specimen } from '../Specimen';

/**
 * `as const` keeps the entries as literal types, so the compiler checks each against the `variant`
 * prop. An entry is also the React key, so it must appear once.
 */
const variants = [
  'h1',
  'h2',
  'h3',
  'h4',
  'h5',
  'h6',
  'body1',
  'body2',
  'body3',
  'subtitle1',
  'subtitle2',
  'caption',
  'overline',
  'button',
  'customNumber',
] as const;

/**
 * Each entry is used three times: as React key, as the `color` prop and as the text shown.
 * 'error', for instance, is the word "error" drawn in that colour.
 */
const colors = [
  'primary',
  'secondary',
  'accent',
  'error',
  'warn',
  'grey',
  'mediumgrey',
  'darkgrey',
  'textPrimary',
  'textSecondary',
  'textGrey',
  'black',
] as const;

export const Texts = () => (
  <>
    {variants.map((variant) => (
      <Specimen key={variant} name={`TheText · ${variant}`}>
        <TheText variant={variant}>Seu benefício</TheText>
      </Specimen>
    ))}
    <Specimen name="TheText · pesos">
      <TheText weight="bold">Informações do cartão</TheText>
      <TheText weight="medium">Informações do cartão</TheText>
      <TheText weight="regular">Informações do cartão</TheText>
      <TheText weight="light">Informações do cartão</TheText>
    </Specimen>
    <Specimen name="TheText · cores">
      {colors.map((color) => (
        <TheText key={color} color={color}>
          {color}
        </TheText>
      ))}
    </Specimen>
    <Specimen name="TheText · parágrafo longo, sublinhado, reticências">
      <TheText paragraph>
        Estes documentos contêm informações importantes e condições que se aplicam ao uso deste
        aplicativo.
      </TheText>
      <TheText underline>Esqueci a senha</TheText>
      <TheText numberOfLines={1} overflowEllipsis>
        Maria Aparecida Gonçalves da Conceição Albuquerque de Souza
      </TheText>
    </Specimen>
    <Specimen name="HtmlText">
      <HtmlText html="<h2>Termos de uso</h2><p>Ao usar o aplicativo, voc&ecirc; <b>concorda</b> com:</p><ol><li>o tratamento dos seus dados</li><li>as regras do seu benef&iacute;cio<ul><li>na farm&aacute;cia</li></ul></li></ol>" />
    </Specimen>
  </>
);
