/*
 * Builds the samples for `VornaText`, `Money` and `SectionTitle`. The `kinds` table gives one
 * specimen per text kind with a fitting sample, and `tones` fills one specimen with a line per
 * tone. The remaining specimens are written out because they need their own props, such as a
 * background or an action.
 */
import { Money } from '@/components/Money';
import { SectionTitle } from '@/components/SectionTitle';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import { Specimen } from '../Specimen';

/**
 * The keys are the values passed as `kind`, and the values are the sample texts. A new pair here
 * adds a specimen without touching the JSX.
 */
const kinds = {
  balance: 'Maria Aparecida da Conceição',
  title: 'Confira seus dados',
  header: 'Meus cartões',
  section: 'Últimas movimentações',
  body: 'Seu saldo de refeição cai no quinto dia útil de cada mês.',
  strong: 'R$ 1.234,56',
  action: 'Esqueci a senha',
  label: 'Senha do aplicativo',
  secondary: 'Atualizado há 5 minutos',
  caption: 'Válido até 05/2029',
} as const;

/**
 * 'inverse' is left out of this list and has its own specimen below, which sets a background for
 * it.
 */
const tones = ['plain', 'quiet', 'hint', 'link', 'failure', 'success'] as const;

export const VornaTexts = () => (
  <>
    {Object.entries(kinds).map(([kind, sample]) => (
      <Specimen key={kind} name={`VornaText · ${kind}`}>
        <VornaText kind={isKind(kind) ? kind : undefined}>{sample}</VornaText>
      </Specimen>
    ))}
    <Specimen name="VornaText · tons">
      {tones.map((tone) => (
        <VornaText key={tone} tone={tone}>
          {tone}
        </VornaText>
      ))}
    </Specimen>
    <Specimen name="VornaText · inverse" background={theme.v2.palette.primaryVorna.key}>
      <VornaText tone="inverse">Sobre o verde da marca</VornaText>
    </Specimen>
    <Specimen name="Money · no saldo, na linha">
      <Money kind="balance" amount={1234567.89} spokenAs="Saldo" />
      <Money amount={32.5} />
      <Money amount={-32.5} tone="failure" />
    </Specimen>
    <Specimen name="SectionTitle · com e sem ação, título longo">
      <SectionTitle>Movimentações</SectionTitle>
      <SectionTitle action={{ label: 'Ver todas', onPress: () => undefined }}>
        Movimentações
      </SectionTitle>
      <SectionTitle action={{ label: 'Ver todas', onPress: () => undefined }}>
        Farmácias credenciadas perto de você
      </SectionTitle>
    </Specimen>
  </>
);

/**
 * `Object.entries` types its keys as plain strings, and this guard narrows them back to the keys
 * of `kinds`. It is declared after the component but runs only during rendering, when the module
 * has finished loading.
 */
const isKind = (kind: string): kind is keyof typeof kinds => kind in kinds;
