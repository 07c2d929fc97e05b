import { useEffect, useState } from 'react';
import { logEvent } from '@/services/analytics';
import { isSwitchedOn } from '@/services/beneficiary';
import { isCPFValid } from '@/services/brazil';
import { failureText } from '@/services/connectivity';
import { useExclusive } from '@/services/exclusive';
import { useNavigation } from '@/services/navigation';
import { lookUpProfiles } from '@/services/service-token';
import { useStatus } from '@/services/status';
import { digitsOf } from '@/services/text';
import { noteNamedAccount } from '../sign-in/namedAccount';
import { usePasswordRecovery } from './usePasswordRecovery';

/** The result of the search, which is also the text for screen readers. */
type SearchStatus = '' | 'Digite um CPF válido' | 'CPF válido';

/**
 * Finds the account of a person who has forgotten the password. The person's company decides whether a
 * check of the face follows or an e-mail.
 */
export function useAccountSearch() {
  const { navigate, isFocused } = useNavigation();
  const { addError } = useStatus();
  const [status, setStatus] = useState<SearchStatus>('');
  const { handleRecoverPasswordByCpfWithLoading, forgetLookup, recoverError, isBlockedUser } =
    usePasswordRecovery();

  useEffect(() => {
    if (recoverError && !isBlockedUser) addError({ message: 'Falha na Autenticação' });
  }, [recoverError, isBlockedUser, addError]);

  const [search, isSearching] = useExclusive(async (typed: string) => {
    const identity = digitsOf(typed);
    noteNamedAccount();
    setStatus('');
    forgetLookup();
    if (!isCPFValid(identity)) {
      setStatus('Digite um CPF válido');
      return tellSearched({ cpf_valido: false });
    }
    const profiles = await lookUpProfiles(identity).catch((failure: unknown) => {
      if (isFocused()) addError({ message: failureText(failure) });
    });
    // If the person has gone back meanwhile, no screen opens.
    if (!profiles || !isFocused()) return;

    const [first] = profiles;
    if (!first) {
      tellSearched({ cpf_valido: true });
      return setStatus('CPF válido');
    }
    const isFacial = isSwitchedOn(profiles, 'ValidaBiometriaFacialEsqueciSenhaApp');
    const cnpj = first.company?.group?.name ?? '';
    tellSearched({ cpf_valido: true, cnpj_detectado: cnpj, parametro_facial_ativo: isFacial });
    if (!isFacial) return void handleRecoverPasswordByCpfWithLoading({ variables: { identity } });

    logEvent('tela_confirmar_identidade_exibida', {
      perfil_usuario: first.company?.parameters?.[0]?.description ?? '',
      cnpj,
    });
    navigate('onboarding/confirm-identity', { document: identity });
  });

  return {
    status,
    search,
    isSearching,
    isBlockedUser,
    /** Closes the message and shows the form again. */
    understand: () => setStatus(''),
  };
}

type Searched = { cpf_valido: boolean; cnpj_detectado?: string; parametro_facial_ativo?: boolean };

const tellSearched = (outcome: Searched): undefined =>
  logEvent('cpf_informado', {
    cnpj_detectado: '',
    parametro_facial_ativo: false,
    ...outcome,
  });
