import { AppConstants } from '@/model/constants';
import { isConnected } from '@/platform/network/network';
import { onReturn } from '@/platform/window/inUse';
import { Utils } from '@/services/utils';

/**
 * Acts when an order has come in, and when one can have: at each return to the app and on each new day.
 * Nobody has asked for it, so it waits for a connection. Gives the way to stop it.
 */
export function onOrderNews(act: () => void): () => void {
  let isStopped = false;
  const look = async () => {
    if ((await isConnected()) && !isStopped) act();
  };
  const onNews = () => void look();
  const stopReturns = onReturn(onNews);
  Utils.getEmitter()?.on(AppConstants.ONDC_ORDER_EVENT, onNews);
  return () => {
    isStopped = true;
    stopReturns();
    Utils.getEmitter()?.off(AppConstants.ONDC_ORDER_EVENT, onNews);
  };
}
