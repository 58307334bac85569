import { NoAnswer } from '@/platform/network/inTime';

/** What a server said to a person. The texts of other errors are for developers alone. */
export class Refusal extends Error {}

/** Screens show the message of a failure, so an error keeps only one that is for people. */
export const withoutJargon = (error: unknown): Error =>
  error instanceof Refusal ? error : new Error('', { cause: error });

/** The same for what was thrown: a mistake in the code leaves a trace. */
export function caught(error: unknown): Error {
  const isExpected = error instanceof Refusal || error instanceof NoAnswer;
  if (!isExpected) console.error(error);
  return withoutJargon(error);
}
