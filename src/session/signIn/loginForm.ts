import { AppConstants } from '@/model/constants';
import { loginSlice, updateLoginUIConstraints, type LoginState } from '@/state/slices';
import type { AppThunk } from '@/state/store';

export const updateLoginFormData =
  (changes: Partial<LoginState[typeof AppConstants.LOGIN_FORM]>): AppThunk =>
  (dispatch, getState) => {
    const form = loginSlice.read(getState())[AppConstants.LOGIN_FORM];
    dispatch(updateLoginUIConstraints({ [AppConstants.LOGIN_FORM]: { ...form, ...changes } }));
  };
