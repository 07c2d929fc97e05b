/*
 * Shows the Page layout in two situations: content longer than its frame, with a footer and
 * refreshing, and content so short that nothing reaches the footer. Both sit in specimens of fixed
 * height that stand in for a screen. The first is a component of its own because it keeps state;
 * the second is static.
 */
import Trash from 'lucide-react-native/icons/trash-2';
import { useState } from 'react';
import { BusyButton } from '@/components/BusyButton';
import { Button } from '@/components/Button';
import { ListRow } from '@/components/ListRow';
import { Page } from '@/components/Page';
import { SectionTitle } from '@/components/SectionTitle';
import { Surface } from '@/components/Surface';
import { VornaText } from '@/components/VornaText';
import { Specimen } from '../Specimen';

/**
 * Seven rows under a title are meant to be taller than the 560 high frame, so that content runs
 * beneath the footer. The names double as React keys and must stay unique.
 */
const rows = ['Alimentação', 'Refeição', 'Farmácia', 'Saúde', 'Mobilidade', 'Cultura', 'Educação'];

export const Pages = () => (
  <>
    <Specimen name="Page · rodapé sobre mais conteúdo" height={560} flush>
      <Refreshing />
    </Specimen>
    <Specimen name="Page · cinza, conteúdo curto" height={480} flush>
      <Page
        header={{ title: 'Meus benefícios', rightContent: <Trash size={24} /> }}
        background="grey"
        footer={<Button label="Enviar receita" />}
      >
        <Surface>
          <SectionTitle>Tudo em dia</SectionTitle>
          <VornaText tone="quiet">Nada passa por baixo do botão.</VornaText>
        </Surface>
      </Page>
    </Specimen>
  </>
);

/**
 * Being a const, this is not yet set when Pages is defined above it. That works because Pages
 * reads it at render time, after the whole module has run.
 */
const Refreshing = () => {
  const [isRefreshing, setRefreshing] = useState(false);
  // Both the pull gesture of the Page and the footer button call this, and both read isRefreshing,
  // so starting from either one shows progress in both places.
  const refresh = () => {
    setRefreshing(true);
    // Nothing is loaded; one second later the flag drops again, which is what ends the busy look.
    setTimeout(() => setRefreshing(false), 1000);
  };
  return (
    <Page
      header={{ title: 'Meus benefícios' }}
      onRefresh={refresh}
      isRefreshing={isRefreshing}
      footer={
        <BusyButton
          label="Atualizar"
          busyLabel="Atualizando"
          isBusy={isRefreshing}
          onPress={refresh}
        />
      }
    >
      <VornaText kind="title">Onde você pode usar</VornaText>
      {rows.map((row) => (
        <ListRow key={row} title={row} description="Disponível" onPress={() => undefined} />
      ))}
    </Page>
  );
};
