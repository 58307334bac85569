package example.tovi.lockscreen

import android.app.Activity
import android.os.Build
import android.view.WindowManager.LayoutParams

@Suppress("DEPRECATION")
private const val FLAGS = LayoutParams.FLAG_SHOW_WHEN_LOCKED or LayoutParams.FLAG_TURN_SCREEN_ON

/** Whether the app may be seen and used while the phone is locked. */
internal object AppOnLockScreen {
  @Volatile
  var isShown = false

  fun applyTo(activity: Activity) {
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.O_MR1) {
      activity.setShowWhenLocked(isShown)
      activity.setTurnScreenOn(isShown)
    } else {
      activity.runOnUiThread { activity.window.setFlags(if (isShown) FLAGS else 0, FLAGS) }
    }
  }
}
