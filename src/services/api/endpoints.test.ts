/*
 * Checks the requests that ApiService passes to fetch, without sending them. A fresh mock stands
 * in for fetch in each test, and sent() turns its single recorded call into request line, token
 * and body. A table of sample calls is compared with expected values, and separate tests cover a
 * time in the address and refused path parts. The last test walks over the keys of ApiService, so
 * a newly added function is covered without a table row.
 */
import { EnvironmentConfig } from '../config';
import { ApiService } from './ApiService';

// Jest lifts this call above the imports, so ApiService loads with the stub already in place.
jest.mock('@/platform/network/network', () => ({ isConnected: () => Promise.resolve(true) }));

const fetchMock = jest.fn<Promise<unknown>, [string, RequestInit]>();

beforeEach(() => {
  // mockReset drops the implementation along with the recorded calls, so it has to be set again.
  // Each call gets a new Response because a response body can be read only once.
  fetchMock.mockReset().mockImplementation(async () => new Response('{}'));
  globalThis.fetch = fetchMock as unknown as typeof fetch;
});

/**
 * Fails unless fetch ran exactly once since the mock was last cleared. A body that is not a
 * string, such as a FormData, comes back as undefined.
 */
function sent() {
  expect(fetchMock).toHaveBeenCalledTimes(1);
  const [url, { method, headers, body }] = fetchMock.mock.calls[0]!;
  const { Authorization: token } = headers as Record<string, string>;
  return {
    request: `${method} ${url}`,
    token,
    body: typeof body === 'string' ? (JSON.parse(body) as object) : undefined,
  };
}

const { base_url, base_url_v2, call_base_url, dashboard_base_url, dashboard_base_url_v2 } =
  EnvironmentConfig;
const { base_url_catalog, ip_location_url, ondc_base_url } = EnvironmentConfig;

const token = 'T';
const found = { latitude: 19, longitude: 72 };

/**
 * A row without a body expects none at all, which differs from {}: an empty record has to be
 * written out. In the first row the id 'o1' must end up in the path, orderAmount 5 in the body,
 * and the token 'T' in the header alone.
 */
const cases: [
  what: string,
  call: () => Promise<unknown>,
  request: string,
  body?: object,
  sentToken?: string,
][] = [
  [
    'takes the id before the body',
    () => ApiService.EditOrder('o1', { token, orderAmount: 5 }),
    `PUT ${base_url}/order/updateorder/o1`,
    { orderAmount: 5 },
  ],
  [
    'takes the body before the id',
    () =>
      ApiService.updateOrderVendorDeliveryMode({ token, orderDeliveryMode: 'SelfDelivery' }, 'o1'),
    `PUT ${base_url}/order/updateorder/o1`,
    { orderDeliveryMode: 'SelfDelivery' },
  ],
  [
    'takes two values after the argument object',
    () => ApiService.GetSingleVideoById({ token }, 'v1', 'u1'),
    `GET ${base_url}/videos/detail/v1?userId=u1`,
  ],
  [
    'keeps a closing slash',
    () => ApiService.AddOrder({ token, orderAmount: 5 }),
    `POST ${base_url}/order/`,
    { orderAmount: 5 },
  ],
  [
    "sends a path's field in the body too",
    () => ApiService.FollowUser({ token, userId: 'u1', follow: 'u2' }),
    `POST ${base_url}/accounts/follow/u1`,
    { userId: 'u1', follow: 'u2' },
  ],
  [
    "leaves a path's field out of the body",
    () => ApiService.UpdateOrderDetailAPI({ token, orderId: 'o1', shippingAmount: 40 }),
    `PUT ${base_url}/order/update-offline-order/o1`,
    { shippingAmount: 40 },
  ],
  [
    'sends an empty record when a DELETE has nothing left',
    () => ApiService.RemoveReviewApi({ token, review_id: 'r1' }),
    `DELETE ${base_url}/review/r1`,
    {},
  ],
  [
    'sends the id of a DELETE in path and body',
    () => ApiService.DeleteOrderAPI('o1', { token, id: 'o1' }),
    `DELETE ${base_url}/order/o1`,
    { id: 'o1' },
  ],
  [
    'sends an empty record when a PUT holds the token alone',
    () => ApiService.CollectAllApi({ token }),
    `PUT ${base_url}/wallet`,
    {},
  ],
  [
    "sends another service's token beside the sign-in token",
    () => ApiService.GetAutocomplete({ token, _token: 'S', search: 'Main' }),
    `POST ${ondc_base_url}/maps/autocomplete-v2-ola`,
    { token: 'S', search: 'Main' },
  ],
  [
    'sends an empty header without a token',
    () => ApiService.GetPincodeDetails(found),
    `POST ${ondc_base_url}/maps/getpicodedetails-ola`,
    found,
    '',
  ],
  [
    'asks an outside service without a token',
    () => ApiService.IPAddressApi(),
    `GET ${ip_location_url}`,
    undefined,
    '',
  ],
  [
    'sends a typed text as one value',
    () => ApiService.getFollowerSearch({ token, userId: 'a/b', key: 'R & B #1' }, 2),
    `GET ${base_url}/accounts/followerSearch/a%2Fb?page=2&search=R%20%26%20B%20%231`,
  ],
  [
    'sends dots in a query',
    () => ApiService.getBuyerAddressSuggestionApi({ token }, '..'),
    `GET ${base_url}/user/address?search=..`,
  ],
  [
    "sends the agent's id under another name",
    () => ApiService.CallLogsAllCallsUserApi({ token, agentId: 'u1', page: 1 }),
    `GET ${base_url}/user/calls?page=1&userId=u1`,
  ],
  [
    'reaches the orders of the first protocol',
    () => ApiService.updateONDCStatusApi({ token, _id: 'o1', isPacked: true }),
    `POST ${dashboard_base_url}/ondc-seller/update-order`,
    { _id: 'o1', isPacked: true },
  ],
  [
    'reaches the orders of the second protocol',
    () => ApiService.updateONDCStatusApiV2({ token, _id: 'o1', isPacked: true }),
    `POST ${dashboard_base_url_v2}/update-order`,
    { _id: 'o1', isPacked: true },
  ],
  [
    'reaches the catalogue service',
    () => ApiService.DeleteInventoryApi({ token, _id: 'i1' }),
    `DELETE ${base_url_catalog}/sellerOndc/delete-catalogue`,
    { _id: 'i1' },
  ],
  [
    'reaches the second version of the main service',
    () => ApiService.GetZavuEventsByIdV2Api({ token, userId: 'u1' }),
    `GET ${base_url_v2}/events/zavu?userId=u1`,
  ],
  [
    'reaches the call service',
    () => ApiService.DisconnectCall({ token, id: 'u1' }),
    `POST ${call_base_url}/call/disconnect`,
    { id: 'u1' },
  ],
];

// The default replaces only a missing fifth value, so a row that expects an empty header has to
// give ''.
test.each(cases)('%s', async (_, call, ...[request, body, sentToken = token]) => {
  await call();
  expect(sent()).toEqual({ request, token: sentToken, body });
});

test('a time in the address keeps caches from answering', async () => {
  // Fixes the first reading of the clock, which then has to turn up as e=1234.
  jest.spyOn(Date, 'now').mockReturnValueOnce(1234);
  const days = { start_date: '2026-01-01', end_date: '2026-01-31' };
  await ApiService.getAgentDashboardDataWithdDate({ token, ...days }, 's1');
  expect(sent().request).toBe(
    `GET ${base_url}/user/vendor/s1?e=1234&startDate=2026-01-01&endDate=2026-01-31`,
  );
});

// URL parsers resolve a dot segment even though encoding leaves it unchanged, so /order/.. would
// reach another address. The refusal arrives as a resolved Error value and not as a rejection,
// hence the plain await.
test.each(['.', '..'])('refuses %j as a part of the path', async (orderId) => {
  jest.spyOn(console, 'log').mockReturnValueOnce();
  const result = await ApiService.DeleteOrderAPI(orderId, { token, id: orderId });
  expect(result).toBeInstanceOf(Error);
  expect(fetchMock).not.toHaveBeenCalled();
});

/** Stands for any argument: an object with a token, and an id where a path needs one. */
const signedIn = () => ({ token: 'secret', toString: () => 'id' });

test('every function sends one request, with the sign-in token in its header alone', async () => {
  const names = Object.keys(ApiService) as (keyof typeof ApiService)[];
  // These two are skipped, so this test says nothing about how they send their token.
  const withProgress = ['UploadHLSVideoAPI', 'UploadVideoAPI'];
  for (const name of names.filter((name) => !withProgress.includes(name))) {
    // Without this, sent() would count two calls at the second function. Unlike mockReset, it
    // keeps the implementation.
    fetchMock.mockClear();
    const call = ApiService[name] as (...args: unknown[]) => Promise<unknown>;
    // Three like objects fit whether the id comes before or after the fields, since each can serve
    // as either.
    const args = name === 'UploadResources' ? [new FormData(), 'secret'] : [0, 0, 0].map(signedIn);
    await call(...args);

    const { request, token: header, body } = sent();
    expect([name, header]).toEqual([name, name === 'IPAddressApi' ? '' : 'secret']);
    // Address and body are searched together, so a token left in a query is found too. A FormData
    // shows up here as undefined and is not searched.
    expect(`${name}: ${request} ${JSON.stringify(body)}`).not.toContain('secret');
  }
});
