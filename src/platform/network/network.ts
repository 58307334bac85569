import NetInfo from '@react-native-community/netinfo';

// Only the connection itself counts here: no outside address is asked whether it can be reached.
NetInfo.configure({ reachabilityShouldRun: () => false });

export async function isConnected(): Promise<boolean> {
  return (await NetInfo.fetch()).isConnected === true;
}
