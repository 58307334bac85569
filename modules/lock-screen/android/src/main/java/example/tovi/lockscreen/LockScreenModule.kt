package example.tovi.lockscreen

import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class LockScreenModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("LockScreen")

    Function("showApp") { isShown: Boolean ->
      AppOnLockScreen.isShown = isShown
      appContext.currentActivity?.let { AppOnLockScreen.applyTo(it) }
    }
  }
}
