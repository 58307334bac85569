import * as Application from 'expo-application';
import * as Device from 'expo-device';

/** What is known of this phone or browser; a browser tells little of it. */
export const device = {
  name: Device.deviceName ?? 'Browser',
  brand: Device.brand ?? Device.osName ?? '',
  model: Device.modelName ?? '',
  osVersion: Device.osVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
};
