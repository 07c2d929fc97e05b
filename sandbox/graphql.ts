import {
  buildSchema,
  type DocumentNode,
  defaultFieldResolver,
  execute,
  GraphQLError,
  type GraphQLFieldResolver,
  getOperationAST,
  parse,
  responsePathAsArray,
  validate,
} from 'graphql';
import { isRecord, jsonBody, type Reply, type Request, type Route } from './router';
import { type GatewayName, schemaOf } from './schemas';
import type { Claims } from './tokens';
import type { World } from './world';

/** The second argument of the functions in `Fields`: the request, who sent it, and the sandbox's data. */
export interface Context {
  world: World;
  request: Request;
  /** The claims of the bearer token; empty for fields that anybody may ask. */
  claims: Claims;
}

/** The functions that answer, by the name of the field in `Query` or `Mutation`. */
export type Fields = Record<string, (args: never, context: Context) => unknown>;

interface Gateway {
  path: string;
  schema: GatewayName;
  fields: Fields;
  /** Checks whether the request may ask for these fields. Gives the token's claims, or throws. */
  authenticate(request: Request, fields: readonly string[], world: World): Claims;
}

/**
 * An error of a gateway. `members` are added to the error beside its message, as the real gateways do. If
 * `status` is given, the whole answer has this HTTP status.
 */
export class GatewayError extends Error {
  constructor(
    message: string,
    readonly members: { extensions?: Record<string, unknown>; [member: string]: unknown } = {},
    readonly status?: number,
  ) {
    super(message);
  }
}

/** The route of a GraphQL gateway. */
export function gateway({ path, schema: name, fields, authenticate }: Gateway): Route {
  const schema = buildSchema(schemaOf(name));
  const missing = [schema.getQueryType(), schema.getMutationType()]
    .flatMap((type) => Object.keys(type?.getFields() ?? {}))
    .filter((field) => !(field in fields));
  if (missing.length > 0) throw new Error(`${name}: no answer for ${missing.join(', ')}`);

  return {
    method: 'POST',
    path,
    async handle(request, world) {
      const { query, variables, operationName } = jsonBody(request);
      if (typeof query !== 'string')
        return refusal([new GraphQLError('Must provide query string.')]);
      if (variables != null && !isRecord(variables)) {
        return refusal([new GraphQLError('Variables must be an object.')]);
      }

      let document: DocumentNode;
      try {
        document = parse(query);
      } catch (failure) {
        return refusal([failure]);
      }
      const problems = validate(schema, document);
      if (problems.length > 0) return refusal(problems);

      try {
        const claims = authenticate(request, rootFields(document), world);
        const result = await execute({
          schema,
          document,
          rootValue: fields,
          contextValue: { world, request, claims } satisfies Context,
          fieldResolver: failingAt(request.failing),
          variableValues: variables,
          operationName: typeof operationName === 'string' ? operationName : undefined,
        });
        const unknown = request.failing?.find((path) => !result.errors?.some(isAt(path)));
        if (unknown) throw new Error(`The answer has no field ${unknown} that could fail`);
        if (!result.errors) return { body: result };
        // A result without data means that the request itself was wrong and nothing was executed.
        if (!('data' in result)) return refusal(result.errors);
        return {
          status: result.errors.map(statusOf).find((status) => status !== undefined),
          body: { errors: result.errors.map(formatted), data: result.data },
        };
      } catch (failure) {
        if (!(failure instanceof GatewayError)) throw failure;
        return { status: failure.status, body: { errors: [formatted(failure)] } };
      }
    },
  };
}

const isAt = (path: string) => (error: GraphQLError) => error.path?.join('.') === path;

/** Lets the fields at these paths fail. A mutation that fails itself changes nothing. */
const failingAt =
  (paths: readonly string[] = []): GraphQLFieldResolver<unknown, unknown> =>
  (source, args, context, info) => {
    const path = responsePathAsArray(info.path).join('.');
    if (paths.includes(path)) throw new GatewayError(`${path} has failed`);
    return defaultFieldResolver(source, args, context, info);
  };

/** The names of a GraphQL request: that of its operation and those of its first fields. */
export function describeOperation({
  path,
  body,
}: Request): { names: string[]; variables: unknown } | undefined {
  if (!path.endsWith('/graphql')) return undefined;
  try {
    const { query, variables } = JSON.parse(body.toString('utf8'));
    const document = parse(query);
    const name = getOperationAST(document)?.name?.value;
    return { names: [...(name ? [name] : []), ...rootFields(document)], variables };
  } catch {
    return { names: [], variables: undefined };
  }
}

const rootFields = (document: DocumentNode): string[] =>
  getOperationAST(document)?.selectionSet.selections.flatMap((selection) =>
    selection.kind === 'Field' ? [selection.name.value] : [],
  ) ?? [];

const refusal = (errors: readonly unknown[]): Reply => ({
  status: 400,
  body: { errors: errors.map(formatted) },
});

const statusOf = (error: GraphQLError): number | undefined =>
  error.originalError instanceof GatewayError ? error.originalError.status : undefined;

function formatted(error: unknown): Record<string, unknown> {
  if (error instanceof GatewayError) return { message: error.message, ...error.members };
  if (!(error instanceof GraphQLError)) return { message: String(error) };
  const { originalError } = error;
  if (originalError instanceof GatewayError) return { ...error.toJSON(), ...originalError.members };
  if (originalError && !(originalError instanceof GraphQLError)) console.error(originalError);
  return { ...error.toJSON() };
}
