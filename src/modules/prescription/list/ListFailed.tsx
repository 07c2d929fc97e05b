import { FailedBlock } from '@/components/Notice';

/** Shown in place of the sent prescriptions if they could not be loaded. */
export const ListFailed = ({ onRetry }: { onRetry: () => void }) => (
  <FailedBlock onRetry={onRetry}>
    Houve um problema para acessar a tela de Anexo de Receita. Verifique sua conexão com a internet
    e tente novamente.
  </FailedBlock>
);
