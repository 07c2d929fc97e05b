import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { type Answers, createAnswers } from './answers';
import type { FallbackOptions } from './useSendQuery';

type QuestionOptions<Data, Variables extends OperationVariables, Value> = FallbackOptions<
  Data,
  Variables
> & {
  /** Takes the value that the screens need out of the gateway's data. */
  read: (data: Data) => Value;
  /**
   * Reads an answer in which some fields have failed and are null. `last` is the answer before it. Gives
   * undefined if the rest is of no use, or less than `last`. Without this function, such an answer counts
   * as failed.
   */
  readIncomplete?: (data: Data, last: Value | undefined) => Value | undefined;
  /** The thing that the question is about, such as a balance. Answers are kept for each thing. */
  about?: (variables: Partial<Variables>) => unknown;
  /** If a request fails and there is no answer yet, use the one stored in an earlier session. */
  takesStored?: boolean;
};

/** A query whose answer is shared by all screens that ask it with `useAnswer`. */
export type Question<Data, Variables extends OperationVariables, Value> = QuestionOptions<
  Data,
  Variables,
  Value
> & {
  document: TypedDocumentNode<Data, Variables>;
  answers: Answers<Value>;
};

/** Creates a question for `useAnswer`. Call it once, outside of components. */
export const createQuestion = <Data, Variables extends OperationVariables, Value>(
  document: TypedDocumentNode<Data, Variables>,
  options: QuestionOptions<Data, Variables, Value>,
): Question<Data, Variables, Value> => ({ ...options, document, answers: createAnswers() });
