/*
 * Loads a shop's details and finds out who answers its calls. The second part is a factory,
 * because the shop's page and the favourites keep their progress in different slices, while the
 * agents found go to one shared list.
 */
import { AppConstants } from '@/model/constants';
import type { AgentRecord } from '@/model/records/shops';
import { ApiService } from '@/services/api';
import type { FieldFor, SliceOf } from '@/state/fields';
import { request, type Outcome } from '@/state/requests';
import type { RequestStatus } from '@/state/requestStatus';
import { shoppingSlice, updateAgentUIConstraints } from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { Successes } from './successes';

const { SUCCESS } = AppConstants;

/** All that the shop's page shows but its reviews. */
export const getVendorDetails = (storeId: string, callback?: (outcome: Outcome) => void) =>
  request(shoppingSlice, {
    loading: AppConstants.SHOPPING_VENDOR_DETAILS_REQUEST_LOADING,
    status: AppConstants.SHOPPING_REQUEST_STATUS,
    fills: AppConstants.SHOPPING_VENDOR_DETAILS,
    // Without an account the user id is sent as an empty string.
    send: ({ _id: userId = '' }) => ApiService.VendorDetailsApiById({ storeId, userId }),
    // Success hangs on the exact text of the server's message, so Successes.shopDetails must stay
    // equal to it.
    success: ({ responseBody }) => responseBody?.message === Successes.shopDetails,
    announce: SUCCESS,
    write: ({ responseBody: { data = {} } = {} }) => ({
      [AppConstants.SHOPPING_VENDOR_DETAILS]: data,
      [AppConstants.SHOPPING_VENDOR_SHOP_DETAILS]: data.shopDetails ?? {},
    }),
    writeFailure: () => ({ [AppConstants.SHOPPING_VENDOR_DETAILS]: {} }),
    callback,
  });

type AgentsCallback = (outcome: typeof SUCCESS, agents: AgentRecord[]) => void;

interface AgentFields<Fields> {
  /** Holds the id of the shop whose call-takers are being asked for. */
  shop: FieldFor<Fields, string>;
  status: FieldFor<Fields, RequestStatus>;
}

/** Makes an operation that finds out who takes a shop's calls now. Only a success tells them. */
export const agentsRequest =
  <Fields extends object>(slice: SliceOf<Fields>, { shop, status }: AgentFields<Fields>) =>
  (vendorId: string, callback?: AgentsCallback): AppThunk<Promise<AgentRecord[] | undefined>> =>
  async (dispatch) => {
    // TypeScript can't tie a computed key to a generic type, hence the cast.
    const asking = (id: string) => ({ [shop]: id }) as Partial<Fields>;
    // The id is set before the request starts, and both outcomes set it back to an empty string,
    // so no shop stays marked as being asked for.
    dispatch(slice.update(asking(vendorId)));
    const reply = await dispatch(
      request(slice, {
        status,
        fills: shop,
        send: ({ token }) => ApiService.GetActiveAgentsList({ token }, vendorId),
        success: { message: Successes.agents },
        write: () => asking(''),
        writeFailure: () => asking(''),
      }),
    );
    // After a failure the callback isn't called and the list of agents stays as it was. A caller
    // can tell this undefined from the empty array of a shop where nobody takes calls.
    if (!reply) return undefined;
    const { data: agents = [] } = reply;
    dispatch(updateAgentUIConstraints({ [AppConstants.SHOPPING_VENDOR_AGENTS_LIST]: agents }));
    // The list is in the store before the callback runs, so the callback can rely on it there.
    callback?.(SUCCESS, agents);
    return agents;
  };

export const getAgentActiveList = agentsRequest(shoppingSlice, {
  shop: AppConstants.SHOPPING_AGENT_REQUEST_LOADING,
  status: AppConstants.SHOPPING_REQUEST_STATUS,
});
