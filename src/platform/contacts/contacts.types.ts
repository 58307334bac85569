export interface DeviceContact {
  id: string;
  firstName: string;
  lastName: string;
  /** Address of a small picture. */
  thumbnail?: string;
  numbers: string[];
}
