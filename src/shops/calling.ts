import { callShop } from '@/calls/CallActions';
import { AppConstants } from '@/model/constants';
import type { StoreRecord } from '@/model/records/shops';
import type { Outcome } from '@/state/requests';
import { agentSlice, updateAgentUIConstraints } from '@/state/slices';
import type { AppThunk } from '@/state/store';
import { isCallAbove } from '@/state/useCallAbove';

import { getAgentActiveList } from './ShopDetailActions';
import { takesCalls } from './shopFacts';

const CHOOSER = AppConstants.AGENT_MODAL_SHOP_REQUEST_LOADING;

export const takesVideoCalls = (shop: StoreRecord) =>
  takesCalls(shop) && shop.vendorPermissions?.callType === 'video';

export const isChooserOpen = (state: object) => Boolean(agentSlice.read(state)[CHOOSER]);

/** Opens or closes the chooser of a shop's call-takers. */
export const toggleChooser = (): AppThunk => (dispatch, getState) =>
  dispatch(updateAgentUIConstraints({ [CHOOSER]: !isChooserOpen(getState()) }));

interface CallOptions {
  /** Asked once the call-takers are known: the buyer may have given up meanwhile. */
  isWanted?: () => boolean;
  /** Tells what became of a call that was placed. */
  callback?: (outcome: Outcome) => void;
}

/**
 * Calls the shop's call-taker over video. Unless exactly one is online, the chooser opens instead,
 * which the result tells.
 */
export const initCall =
  (shop: StoreRecord, { isWanted, callback }: CallOptions = {}): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const agents = await dispatch(getAgentActiveList(shop._id));
    // A seller can have taken another call by now, which this one would cut off.
    if (!agents || isWanted?.() === false || isCallAbove(getState())) return false;
    const [agent] = agents;
    if (agent && agents.length === 1) {
      await dispatch(callShop(shop, agent, callback));
      return false;
    }
    dispatch(toggleChooser());
    return true;
  };
