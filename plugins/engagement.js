/**
 * Starts WebEngage from the generated Kotlin and Swift sources when a license is set. Android
 * takes the license from the inserted code, iOS from Info.plist. Each edit finds a line of the
 * template and puts it back together with the new text; the helper leaves a file alone that
 * already has the result, and throws if the line is gone.
 */
const { withAppDelegate, withMainApplication, withPlugins } = require('expo/config-plugins');

const replacing = require('./replacing');
const { webengage_license } = require('./settings');

const KOTLIN_IMPORTS = 'import android.app.Application\n';
const KOTLIN_NAMES = `import com.webengage.sdk.android.LocationTrackingStrategy
import com.webengage.sdk.android.WebEngageActivityLifeCycleCallbacks
import com.webengage.sdk.android.WebEngageConfig
`;
/**
 * The start code follows this line and passes the application as `this`, so it has to stay within
 * a method of that class.
 */
const KOTLIN_READY = '    ApplicationLifecycleDispatcher.onApplicationCreate(this)\n';
// The service knows what the app tells it, and looks up neither advertiser id nor location.
const KOTLIN_START = `    val engagement = WebEngageConfig.Builder()
      .setWebEngageKey("${webengage_license}")
      .setAutoGCMRegistrationFlag(false)
      .setAutoGAIDTracking(false)
      .setLocationTrackingStrategy(LocationTrackingStrategy.DISABLED)
      .build()
    registerActivityLifecycleCallbacks(WebEngageActivityLifeCycleCallbacks(this, engagement))
`;

const SWIFT_IMPORTS = 'import React\n';
/**
 * This line returns, so the start code must stand before it to run at all.
 */
const SWIFT_READY =
  '    return super.application(application, didFinishLaunchingWithOptions: launchOptions)\n';
// It would ask people whether it may notify them.
const SWIFT_START = `    WebEngage.sharedInstance().application(
      application, didFinishLaunchingWithOptions: launchOptions, autoRegister: false)
`;

/** The service's library must start with the app. */
module.exports = (config) => {
  if (!webengage_license) return config;
  config.ios.infoPlist.WEGLicenseCode = webengage_license;
  return withPlugins(config, [
    [withMainApplication, replacing(KOTLIN_IMPORTS, KOTLIN_IMPORTS + KOTLIN_NAMES)],
    [withMainApplication, replacing(KOTLIN_READY, KOTLIN_READY + KOTLIN_START)],
    [withAppDelegate, replacing(SWIFT_IMPORTS, `${SWIFT_IMPORTS}import WebEngage\n`)],
    [withAppDelegate, replacing(SWIFT_READY, SWIFT_START + SWIFT_READY)],
  ]);
};
