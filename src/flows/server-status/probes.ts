import { setItem } from '@/services/storage/plain';
import { inTime } from '@/services/timing';
import { settings } from '@/settings';

type Probe = { name: string; reach: () => Promise<boolean> };

const VERSION = `{
  version {
    version
  }
}
`;

export const probes: readonly Probe[] = [
  { name: 'Internet', reach: () => answers(settings.URLS_SSO_URL) },
  { name: 'Single Sign On', reach: () => answers(settings.URLS_SSO_URL) },
  {
    name: 'Gateway de Beneficiários',
    reach: () =>
      answers(settings.APIS_SSO_TAVELMIRA_API, {
        method: 'POST',
        headers: {
          'cache-control': 'no-cache',
          'content-type': 'application/json',
          pragma: 'no-cache',
        },
        body: JSON.stringify({ operationName: null, variables: {}, query: VERSION }),
      }),
  },
  {
    name: 'OAuth2 Server',
    reach: () => answers(`${settings.O_AUTH_2_AUTHORIZE_URL}/access_token`, { method: 'POST' }),
  },
  {
    name: 'Storage',
    reach: async () => {
      await setItem('_serverStatus', 'test');
      return true;
    },
  },
];

/** Whether a server answers. Any answer counts, even an error. */
async function answers(address: string, request?: RequestInit): Promise<boolean> {
  const { status } = await inTime((signal) => fetch(address, { ...request, signal }));
  return status === 200 || status === 400;
}
