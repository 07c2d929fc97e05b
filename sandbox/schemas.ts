import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/** The GraphQL gateways. The schema is in the folder of each, in one file or in one for each domain. */
export const gateways = ['business', 'identity', 'users', 'liveness', 'pbm'] as const;

export type GatewayName = (typeof gateways)[number];

/** The whole schema of a gateway. */
export const schemaOf = (gateway: GatewayName): string =>
  readdirSync(join(__dirname, gateway), { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.graphql'))
    .sort()
    .map((file) => readFileSync(join(__dirname, gateway, file), 'utf8').trim())
    .join('\n\n');
