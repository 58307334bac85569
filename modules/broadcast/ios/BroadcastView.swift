import ExpoModulesCore
import HaishinKit

/// Shows what the camera sees.
class BroadcastView: ExpoView {
  // HaishinKit has one of this name, too.
  let onLost = ExpoModulesCore.EventDispatcher()

  let broadcaster = Broadcaster()
  private let preview = MTHKView(frame: .zero)

  required init(appContext: AppContext? = nil) {
    super.init(appContext: appContext)
    broadcaster.onLost = { [weak self] in self?.onLost() }
    preview.videoGravity = .resizeAspectFill
    preview.attachStream(broadcaster.stream)
    addSubview(preview)
  }

  override func layoutSubviews() {
    super.layoutSubviews()
    preview.frame = bounds
  }
}
