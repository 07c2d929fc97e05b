import type { Fields } from '../graphql';
import type { Route } from '../router';

/**
 * A domain of the business gateway. Its folder has everything about it: the schema, which extends `Query`
 * and `Mutation`, the answers, the people's data, and the requests that control it.
 */
export interface Domain {
  /** A function that answers, for each field that the schema adds. */
  fields: Fields;
  /** Fields that anybody may ask, without a valid token. */
  open?: readonly string[];
  /** Fields that the app itself may ask as well, with its service token. */
  forTheApp?: readonly string[];
  /** Fields that only the app itself may ask, with its service token, and no signed-in person. */
  forTheAppAlone?: readonly string[];
  /** Other addresses of the domain, such as files or pages. */
  routes?: readonly Route[];
  /** Requests that control the domain, each made by `control`. */
  steering?: readonly Route[];
}
