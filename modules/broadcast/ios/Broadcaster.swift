import AVFoundation
import ExpoModulesCore
import HaishinKit

/// Sends what the camera sees to a streaming server. All is asked for on the main thread.
final class Broadcaster {
  let stream: RTMPStream
  var onLost = {}

  private let connection = RTMPConnection()
  private var camera: AVCaptureDevice?
  /// Of a start that waits for the server.
  private var answer: Promise?
  private var isSending = false

  init() {
    stream = RTMPStream(connection: connection)
    let session = AVAudioSession.sharedInstance()
    try? session.setCategory(.playAndRecord, mode: .default, options: [.defaultToSpeaker, .allowBluetooth])
    try? session.setActive(true)

    // Meant for slow mobile networks.
    stream.frameRate = 18
    stream.sessionPreset = .high
    stream.videoSettings = VideoCodecSettings(
      videoSize: CGSize(width: 360, height: 640), bitRate: 400_000, maxKeyFrameIntervalDuration: 1)
    stream.audioSettings.bitRate = 48_700

    stream.attachAudio(AVCaptureDevice.default(for: .audio))
    connection.addEventListener(.rtmpStatus, selector: #selector(onStatus), observer: self)
  }

  /// Its view is gone.
  deinit {
    light(false)
    stop()
    stream.attachCamera(nil)
    stream.attachAudio(nil)
  }

  func setCamera(_ name: String) {
    light(false)
    let position: AVCaptureDevice.Position = name == "front" ? .front : .back
    camera = AVCaptureDevice.default(.builtInWideAngleCamera, for: .video, position: position)
    stream.attachCamera(camera) { capture, _ in capture?.isVideoMirrored = position == .front }
  }

  func setMuted(_ isMuted: Bool) {
    stream.audioMixerSettings.isMuted = isMuted
  }

  /// Returns whether the camera has one.
  @discardableResult
  func light(_ isOn: Bool) -> Bool {
    guard let camera, camera.hasTorch else { return false }
    // A camera that only just comes on would put it out again.
    stream.lockQueue.async {
      guard (try? camera.lockForConfiguration()) != nil else { return }
      camera.torchMode = isOn ? .on : .off
      camera.unlockForConfiguration()
    }
    return true
  }

  /// Answers once the server takes the picture.
  func start(_ address: String, _ promise: Promise) {
    stop()
    answer = promise
    let path = address.prefix { $0 != "?" }
    guard let end = path.lastIndex(of: "/"), URL(string: String(path[..<end]))?.host != nil else { return stop() }
    stream.fcPublishName = String(address[address.index(after: end)...])
    connect(String(path[..<end]))
  }

  /// HaishinKit ignores this until the last connection has closed.
  private func connect(_ server: String) {
    guard answer != nil else { return }
    guard connection.connected else { return connection.connect(server) }
    DispatchQueue.main.asyncAfter(deadline: .now() + 0.1) { [weak self] in self?.connect(server) }
  }

  func stop() {
    isSending = false
    connection.close()
    answer?.reject("ERR_BROADCAST", "The picture isn't sent.")
    answer = nil
  }

  @objc private func onStatus(_ notification: Notification) {
    guard let status = Event.from(notification).data as? ASObject, let code = status["code"] as? String else { return }
    let isError = status["level"] as? String == "error"
    DispatchQueue.main.async { [weak self] in self?.handle(code, isError) }
  }

  private func handle(_ code: String, _ isError: Bool) {
    switch code {
    case RTMPConnection.Code.connectSuccess.rawValue:
      // It may have been stopped meanwhile.
      if answer == nil { connection.close() } else { stream.publish(stream.fcPublishName) }
    case RTMPStream.Code.publishStart.rawValue:
      isSending = answer != nil
      answer?.resolve()
      answer = nil
    default:
      guard isError || code == RTMPConnection.Code.connectClosed.rawValue else { return }
      let wasSending = isSending
      stop()
      if wasSending { onLost() }
    }
  }
}
