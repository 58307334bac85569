import { ApiService } from '@/services/api';

type Endpoints = typeof ApiService;

/** The endpoints that both services for orders have. */
type SharedName = {
  [Name in keyof Endpoints]: `${Name}V2` extends keyof Endpoints ? Name : never;
}[keyof Endpoints];

const OWN_SERVICE = '1.2.0';

/** Orders of one version of the network's protocol have a service of their own, which speaks alike. */
export const serviceFor = <Name extends SharedName>(version: string | undefined, name: Name) =>
  ApiService[version === OWN_SERVICE ? (`${name}V2` as Name) : name];

export const hasNetworkPartners = (version: string | undefined) => version === OWN_SERVICE;
