package example.tovi.lockscreen

import android.app.Activity
import android.os.Build

/** Whether the app may be seen and used while the phone is locked. */
internal object AppOnLockScreen {
  @Volatile
  var isShown = false

  fun applyTo(activity: Activity) {
    if (Build.VERSION.SDK_INT < Build.VERSION_CODES.O_MR1) return
    activity.setShowWhenLocked(isShown)
    activity.setTurnScreenOn(isShown)
  }
}
