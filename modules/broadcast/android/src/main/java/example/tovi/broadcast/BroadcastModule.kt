package example.tovi.broadcast

import expo.modules.kotlin.functions.Coroutine
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class BroadcastModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("Broadcast")

    View(BroadcastView::class) {
      Events("onLost")

      Prop("camera") { view: BroadcastView, camera: String -> view.setCamera(camera) }
      Prop("isMuted") { view: BroadcastView, isMuted: Boolean -> view.setMuted(isMuted) }

      AsyncFunction("start") Coroutine { view: BroadcastView, address: String -> view.start(address) }
      AsyncFunction("stop") { view: BroadcastView -> view.stop() }
      AsyncFunction("light") Coroutine { view: BroadcastView, isOn: Boolean -> view.light(isOn) }

      OnViewDestroys { view: BroadcastView -> view.close() }
    }
  }
}
