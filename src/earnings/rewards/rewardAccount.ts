import type { ApiResult } from '@/services/api';
import type { FieldFor, SliceOf } from '@/state/fields';
import { request } from '@/state/requests';
import type { RequestStatus } from '@/state/requestStatus';
import type { AppThunk } from '@/state/store';

interface RewardAccountOptions<Fields, Info> {
  status: FieldFor<Fields, RequestStatus>;
  info: keyof Fields;
  loading: FieldFor<Fields, boolean>;
  withdrawing: FieldFor<Fields, boolean>;
  read: (account: { token: string | undefined }) => Promise<ApiResult<{ data: Info }>>;
  withdraw: (account: { token: string | undefined }) => Promise<ApiResult>;
  /** Loads the list that a withdrawal gets into. */
  listWithdrawals: () => AppThunk<Promise<unknown>>;
}

/** What a seller or a buddy has earned and can withdraw. */
export function rewardAccount<Fields extends object, Info extends object>(
  slice: SliceOf<Fields>,
  options: RewardAccountOptions<Fields, Info>,
) {
  const { status, info, loading, withdrawing, listWithdrawals } = options;

  const load = () =>
    request(slice, {
      loading,
      status,
      fills: info,
      send: ({ token }) => options.read({ token }),
      success: { message: 'User has been updated successfully.' },
      write: ({ data = {} as Info }) => ({ [info]: data }) as Partial<Fields>,
    });

  /** Reads the account anew after a change. What was known before is outdated, and shows no more. */
  const reload = (): AppThunk => (dispatch) => {
    dispatch(slice.update({ [info]: {} } as Partial<Fields>));
    void dispatch(load());
    void dispatch(listWithdrawals());
  };

  /** Asks for all of the balance. */
  const withdraw = (): AppThunk<Promise<void>> => async (dispatch) => {
    const reply = await dispatch(
      request(slice, {
        loading: withdrawing,
        status,
        once: 'withdraw',
        about: 'Withdrawal',
        send: ({ token }) => options.withdraw({ token }),
        success: { message: 'Your request has been created successfully.' },
      }),
    );
    if (reply) dispatch(reload());
  };

  return { load, reload, withdraw };
}
