/** As people see it, such as "3.1.2". */
export const appVersion: string = process.env.EXPO_PUBLIC_TOVI_VERSION ?? '';
