import { Mutex } from 'es-toolkit/promise/mutex';

/** Gives a way to do one thing after another: of two requests on their way, the older could arrive last. */
export function oneByOne() {
  const turn = new Mutex();
  return async <Result>(act: () => Promise<Result>): Promise<Result> => {
    await turn.acquire();
    try {
      return await act();
    } finally {
      turn.release();
    }
  };
}
