import { ServerError } from '@apollo/client/errors';
import { useApolloClient } from '@apollo/client/react';
import { useMemo, useState } from 'react';
import { logMessage } from '@/services/analytics';
import { INTERNAL_ERROR } from '@/services/connectivity';
import { graphQLErrorsOf } from '@/services/graphql';
import { useStatus } from '@/services/status';
import { digitsOf } from '@/services/text';
import { useLatest } from '@/services/timing';
import { MUTATION_CREATE_PROFILED_USER } from '../documents';
import { findAccount } from '../recovery/userAdministration';

export type NewAccount = {
  name: string;
  email: string;
  cpf: string;
  /** With or without its mask. */
  phoneNumber: string;
  enrollment?: string;
};

/** Why the identity service has refused an account. Each refused field has a list of texts. */
export type CreateAccountError = {
  category?: unknown;
  validation?: { email?: string[]; phoneNumber?: string[] };
};

/** The messages about a refused account. */
export function refusalsOf({ category, validation }: CreateAccountError): string[] {
  if (category && !validation) return ['O CPF já está sendo usado!'];
  return [
    ...(validation?.email ? ['Email já está sendo usado!'] : []),
    ...(validation?.phoneNumber ? ['Este número de telefone já está sendo usado!'] : []),
  ];
}

const FAILED = 'Houve um problema ao fazer o cadastro';

/** The CPF and the address of the last account that was asked for without a clear answer. It may exist. */
let unanswered: string | undefined;

/** Calls `onRefused` if the identity service refuses the account, also after the person has gone back. */
export const useAccountCreation = (onRefused: (refusal: CreateAccountError) => void) => {
  const [loading, setLoading] = useState(false);
  const client = useApolloClient();
  const { addError } = useStatus();
  const refuse = useLatest(onRefused);

  const handleCreateAccount = useMemo(() => {
    const create = async (asked: NewAccount) => {
      const { cpf, phoneNumber, ...account } = asked;
      const { data } = await client.mutate({
        mutation: MUTATION_CREATE_PROFILED_USER,
        variables: {
          ...account,
          identity: cpf,
          phoneNumber: digitsOf(phoneNumber),
          kind: 'PERSON',
          profiles: [],
          source: 'app',
        },
        // People who open the sign-in meanwhile are told the result, too.
        context: { outlivesSession: true },
      });
      const created = data?.createProfiledUser;
      const find = () => findCreated(asked).catch(() => undefined);
      const uuid = created?.uuid ?? (created && (await find()));
      if (!uuid) throw new Error(FAILED);
      return uuid;
    };

    const explain = (failure: unknown) => {
      const reasons = serverRefusalsIn(failure);
      let refusal: CreateAccountError | undefined;
      for (const { message, extensions } of graphQLErrorsOf(failure)) {
        logMessage(message);
        if (extensions) refusal = extensions;
        else reasons.push(INTERNAL_ERROR);
      }
      if (refusal) refuse.current(refusal);
      for (const message of [...reasons, FAILED]) addError({ message });
    };

    /** Creates an account, and gives its uuid. */
    return async (account: NewAccount): Promise<string> => {
      const asked = `${account.cpf} ${account.email}`;
      const mayExist = asked === unanswered;
      unanswered = undefined;
      setLoading(true);
      try {
        return await create(account);
      } catch (failure) {
        let isUnclear = !isRefusal(failure);
        const created =
          mayExist &&
          (await findCreated(account).catch(() => {
            isUnclear = true;
          }));
        if (created) return created;
        if (isUnclear) unanswered = asked;
        explain(failure);
        throw new Error(FAILED);
      } finally {
        setLoading(false);
      }
    };
  }, [client, addError, refuse]);

  return { loading, handleCreateAccount };
};

/** The uuid of the account if an earlier request has created it, and it still waits for its confirmation. */
async function findCreated({ cpf, email }: NewAccount) {
  const { uuid, identity, status } = (await findAccount(email)) ?? {};
  const isOlder = status === 'ACTIVE' || status === 'BLOCKED';
  return identity === cpf && !isOlder ? uuid : undefined;
}

/** Whether the service has said why it creates no account. */
const isRefusal = (failure: unknown) =>
  serverRefusalsIn(failure).length > 0 ||
  graphQLErrorsOf(failure).some(({ extensions }) => refusalsOf(extensions ?? {}).length > 0);

/** The messages about refusals in the body of a failed request. */
function serverRefusalsIn(failure: unknown): string[] {
  if (!ServerError.is(failure)) return [];
  return errorsIn(failure.bodyText).flatMap(({ message = '' }) => {
    if (message.includes('Matricula inválida')) {
      return 'O número de matrícula informado não confere. Consulte seu RH e tente novamente.';
    }
    return message.includes('[validateUserPlugin - Mesh]')
      ? 'Houve um erro ao efetuar o cadastro, entre em contato com o seu RH.'
      : [];
  });
}

function errorsIn(body: string): { message?: string }[] {
  try {
    const { errors } = JSON.parse(body);
    return Array.isArray(errors) ? errors : [];
  } catch {
    return [];
  }
}
