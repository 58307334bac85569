/*
 * Fetches category lists and keeps them in the shopping slice as options with a label and a value.
 * Both exported thunks go through fetchCategories, which checks the connection, sends the request
 * with the account's token and hands the converted reply to the caller's own write function. That
 * function decides the field and the final shape.
 */
import { AppConstants } from '@/model/constants';
import { ApiService, type ReplyOf } from '@/services/api';
import { checkConnection } from '@/services/checkConnection';
import { request } from '@/state/requests';
import { shoppingSlice, type ShoppingState } from '@/state/slices';
import type { AppThunk } from '@/state/store';

type CategoriesReply = ReplyOf<'GetCategoryListAPI'>;

/** What a list shows under "All" stands for every category, so its value filters nothing. */
const ALL = { label: 'All', value: '', icon: '' };

/**
 * A category without a title is dropped, since flatMap turns its empty array into nothing. Title
 * 'Toys' becomes both label and value.
 */
const optionsOf = ({ categories = [] }: CategoriesReply) =>
  categories.flatMap(({ title, icon }) => (title ? [{ label: title, value: title, icon }] : []));

const fetchCategories =
  (
    send: (params: {
      filterBy: 'Physical Products';
      token: string | undefined;
    }) => Promise<CategoriesReply>,
    write: (options: ReturnType<typeof optionsOf>) => Partial<ShoppingState>,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Without a connection it ends before the request, so the stored options stay as they were.
    if (!(await checkConnection())) return;
    await dispatch(
      request(shoppingSlice, {
        status: AppConstants.SHOPPING_REQUEST_STATUS,
        send: ({ token }) => send({ filterBy: 'Physical Products', token }),
        success: { success: true },
        write: (reply) => write(optionsOf(reply)),
      }),
    );
  };

/** The categories by which shops can be filtered. */
export const getShopCategoryList = () =>
  fetchCategories(ApiService.GetShopCategoryListAPI, (options) => ({
    [AppConstants.SHOPPING_CATEGORY_DATA]: [ALL, ...options],
  }));

/** The categories that a newly listed shop can have. */
export const getCategoryList = () =>
  fetchCategories(ApiService.GetCategoryListAPI, (options) => ({
    [AppConstants.SHOPPING_ADD_STORE_CATEGORY_DATA]: options.map(({ label, value }) => ({
      label,
      value,
    })),
  }));
