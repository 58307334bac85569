import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

// Only the connection itself counts here: no outside address is asked whether it can be reached.
NetInfo.configure({ reachabilityShouldRun: () => false });

const connected = (state: NetInfoState) => state.isConnected === true;

export async function isConnected(): Promise<boolean> {
  return connected(await NetInfo.fetch());
}

/** Tells the present state soon after the call, then every change, until the result is called. */
export function watchConnection(listener: (connected: boolean) => void): () => void {
  let last: boolean | undefined;
  return NetInfo.addEventListener((state) => {
    if (connected(state) === last) return;
    last = connected(state);
    listener(last);
  });
}
