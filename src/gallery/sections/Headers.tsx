/*
 * Lays out fixed samples of the two kinds of page heading, one specimen per variation: own icon,
 * content on the right, a long title, no border, no left button. It holds no state and passes no
 * press handlers.
 */
import X from 'lucide-react-native/icons/x';
import { Header } from '@/components/Header';
import { PageTitle } from '@/components/PageTitle';
import { TheText } from '@/components/TheText';
import { Specimen } from '../Specimen';

/**
 * The Header samples are flush and the PageTitle ones are not. The last sample colours its label
 * and back control white, so it needs the dark background to be readable.
 */
export const Headers = () => (
  <>
    <Specimen name="Header" flush>
      <Header title="Cartões" />
    </Specimen>
    <Specimen name="Header · ícone próprio, conteúdo à direita" flush>
      <Header
        title="Termos de uso"
        customIcon={<X size={24} />}
        rightContent={<TheText>1/3</TheText>}
      />
    </Specimen>
    <Specimen name="Header · título longo, sem borda" flush>
      <Header title="Solicitações de reembolso em análise" showBorderBottom={false} />
    </Specimen>
    <Specimen name="Header · sem botão" flush>
      <Header title="Início" showLeftButton={false} />
    </Specimen>
    <Specimen name="PageTitle">
      <PageTitle back label="Meus dados" description="Confira e atualize seus dados cadastrais" />
    </Specimen>
    <Specimen name="PageTitle · branco" background="#005357">
      <PageTitle back label="Meus dados" labelColor="white" backColor="white" />
    </Specimen>
  </>
);
