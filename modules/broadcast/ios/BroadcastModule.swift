import ExpoModulesCore

public class BroadcastModule: Module {
  public func definition() -> ModuleDefinition {
    Name("Broadcast")

    View(BroadcastView.self) {
      Events("onLost")

      Prop("camera") { (view: BroadcastView, camera: String) in view.broadcaster.setCamera(camera) }
      Prop("isMuted") { (view: BroadcastView, isMuted: Bool) in view.broadcaster.setMuted(isMuted) }

      AsyncFunction("start") { (view: BroadcastView, address: String, promise: Promise) in
        view.broadcaster.start(address, promise)
      }
      AsyncFunction("stop") { (view: BroadcastView) in view.broadcaster.stop() }
      AsyncFunction("light") { (view: BroadcastView, isOn: Bool) -> Bool in view.broadcaster.light(isOn) }
    }
  }
}
