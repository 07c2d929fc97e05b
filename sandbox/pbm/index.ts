import { type Fields, GatewayError, gateway } from '../graphql';
import type { Route } from '../router';
import { authorize, signedIn } from '../services/accounts';

/** The beneficiaries who get an invitation. All others get none, because it covers the home. */
const invited: Record<string, string> = {
  28101: 'PERFIL_1',
  28201: 'PERFIL_2',
  28301: 'PERFIL_3',
};

const fields: Fields = {
  modalStatus({ IdBeneficiario: id }: { IdBeneficiario: string }, { world, claims }) {
    const { profiles } = signedIn(world, claims);
    if (!profiles.some(({ beneficiary }) => beneficiary.id === id)) {
      throw new GatewayError('Forbidden', { statusCode: 403 });
    }
    return { perfil: invited[id] ?? 'PERFIL_1', exibirModal: id in invited };
  },
};

/** The gateway of the pharmacy benefit. */
export const pbmRoutes: Route[] = [
  gateway({
    path: '/pbm/graphql',
    schema: 'pbm',
    fields,
    authenticate: (request) => authorize(request, 'session'),
  }),
];
