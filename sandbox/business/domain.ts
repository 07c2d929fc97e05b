import type { Fields } from '../graphql';
import type { Route } from '../router';

/**
 * One domain of the business gateway. Its folder holds all there is of it: the schema, which extends
 * `Query` and `Mutation`, the answers, the people's data and the steering.
 */
export interface Domain {
  /** An answer for each field that the schema adds. */
  fields: Fields;
  /** Fields that are asked before anybody is signed in, whatever token comes along. */
  open?: readonly string[];
  /** Fields that are also answered to the app itself, which shows a service token. */
  forTheApp?: readonly string[];
  /** Fields that are answered to the app alone, and to nobody's session. */
  forTheAppAlone?: readonly string[];
  /** Addresses of its own beside the gateway, such as files or pages. */
  routes?: readonly Route[];
  /** What can be steered, each made by `control`. */
  steering?: readonly Route[];
}
