import NetInfo, { NetInfoStateType } from '@react-native-community/netinfo';

// Only the connection itself counts here: no outside address is asked whether it can be reached.
NetInfo.configure({ reachabilityShouldRun: () => false });

export async function isConnected(): Promise<boolean> {
  const { type, isConnected } = await NetInfo.fetch();
  // Android says "unknown" until it has looked, which takes longer than the app's start.
  return type === NetInfoStateType.unknown || isConnected === true;
}
