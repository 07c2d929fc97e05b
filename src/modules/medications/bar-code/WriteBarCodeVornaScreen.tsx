import { Button } from '@/components/Button';
import { LabelledField } from '@/components/LabelledField';
import { Page } from '@/components/Page';
import { useWriteBarCode } from './useWriteBarCode';

/** A form to type the digits of a bar code that the camera can't read, in the new interface. */
export const WriteBarCodeVornaScreen = () => {
  const { field, canContinue, proceed } = useWriteBarCode('medications/search-vorna');
  return (
    <Page
      header={{
        title: 'Digitar código de barra',
        titleAccessibilityHint: 'Tela parar inserir o código de barra',
        backButtonAccessibilityHint: 'Botão de voltar para tela anterior.',
      }}
      footer={<Button fullWidth label="Continuar" disabled={!canContinue} onPress={proceed} />}
    >
      <LabelledField {...field} label="Código de barra" />
    </Page>
  );
};
