import { FailedBlock } from '@/components/Notice';

/** Stands in the place of sent prescriptions that could not be loaded. */
export const ListFailed = ({ onRetry }: { onRetry: () => void }) => (
  <FailedBlock onRetry={onRetry}>
    Houve um problema para acessar a tela de Anexo de Receita. Verifique sua conexão com a internet
    e tente novamente.
  </FailedBlock>
);
