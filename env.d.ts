/** Settings that a build takes from its environment. */
declare namespace NodeJS {
  interface ProcessEnv {
    /** "same-origin", or the address of the stand-in servers; unset for the real ones. */
    EXPO_PUBLIC_TOVI_SANDBOX?: string;
    /** alpha, beta, pre_production or production. */
    EXPO_PUBLIC_TOVI_MODE?: string;
    /** A JSON record of single settings, such as {"base_url": "https://..."}. */
    EXPO_PUBLIC_TOVI_SETTINGS?: string;
    /** That of app.json; `metro.config.js` sets it. */
    EXPO_PUBLIC_TOVI_VERSION?: string;
    /** The video room that the screens for trying rooms join, and the key to it. */
    EXPO_PUBLIC_TOVI_TEST_ROOM?: string;
    EXPO_PUBLIC_TOVI_TEST_ROOM_TOKEN?: string;

    /** For the browser tests: the browser to use, and the folder of the exported app. */
    CHROMIUM_PATH?: string;
    TOVI_SITE?: string;
  }
}
