package example.tovi.broadcast

import android.annotation.SuppressLint
import android.content.Context
import android.util.Log
import android.util.Size
import android.view.ViewGroup.LayoutParams.MATCH_PARENT
import expo.modules.kotlin.AppContext
import expo.modules.kotlin.viewevent.EventDispatcher
import expo.modules.kotlin.views.ExpoView
import io.github.thibaultbee.streampack.core.elements.sources.audio.audiorecord.MicrophoneSourceFactory
import io.github.thibaultbee.streampack.core.elements.sources.video.camera.ICameraSource
import io.github.thibaultbee.streampack.core.elements.sources.video.camera.extensions.backCameras
import io.github.thibaultbee.streampack.core.elements.sources.video.camera.extensions.cameraManager
import io.github.thibaultbee.streampack.core.elements.sources.video.camera.extensions.defaultCameraId
import io.github.thibaultbee.streampack.core.elements.sources.video.camera.extensions.frontCameras
import io.github.thibaultbee.streampack.core.interfaces.setCameraId
import io.github.thibaultbee.streampack.core.streamers.single.AudioConfig
import io.github.thibaultbee.streampack.core.streamers.single.SingleStreamer
import io.github.thibaultbee.streampack.core.streamers.single.VideoConfig
import io.github.thibaultbee.streampack.ui.views.PreviewView
import kotlinx.coroutines.CompletableDeferred
import kotlinx.coroutines.CoroutineExceptionHandler
import kotlinx.coroutines.CoroutineScope
import kotlinx.coroutines.CoroutineStart
import kotlinx.coroutines.Dispatchers
import kotlinx.coroutines.Job
import kotlinx.coroutines.NonCancellable
import kotlinx.coroutines.SupervisorJob
import kotlinx.coroutines.cancelAndJoin
import kotlinx.coroutines.flow.first
import kotlinx.coroutines.launch
import kotlinx.coroutines.sync.Mutex
import kotlinx.coroutines.sync.withLock
import kotlinx.coroutines.withContext
import kotlinx.coroutines.withTimeoutOrNull

// Meant for slow mobile networks.
private val PICTURE = VideoConfig(startBitrate = 400_000, resolution = Size(640, 360), fps = 18)
private val SOUND = AudioConfig(startBitrate = 48_700, sampleRate = 44_100)

/** A server that is out of reach can't hold the camera for longer: the next view opens it after 2 s. */
private const val GOODBYE_MS = 1_000L

/** Shows what the camera sees, and sends it to a streaming server. */
@SuppressLint("MissingPermission", "ViewConstructor")
class BroadcastView(context: Context, appContext: AppContext) : ExpoView(context, appContext) {
  override val shouldUseAndroidLayout = true

  private val onLost by EventDispatcher<Unit>()

  private val streamer = SingleStreamer(context, endpointFactory = ServerConnection)
  private val preview = PreviewView(context).apply { enableZoomOnPinch = false }
  private val scope = CoroutineScope(
    Dispatchers.Main + SupervisorJob() + CoroutineExceptionHandler { _, error -> Log.w("Broadcast", error) }
  )

  /** What changes the camera comes one after the other. */
  private val camera = Mutex()
  private var broadcast: Job? = null

  init {
    addView(preview, LayoutParams(MATCH_PARENT, MATCH_PARENT))
    changeCamera {
      streamer.setVideoConfig(PICTURE)
      preview.setVideoSourceProvider(streamer)
    }
  }

  private fun changeCamera(change: suspend () -> Unit) {
    scope.launch { camera.withLock { change() } }
  }

  fun setCamera(facing: String) = changeCamera {
    val cameras = context.cameraManager.run { if (facing == "front") frontCameras else backCameras }
    streamer.setCameraId(cameras.firstOrNull() ?: context.defaultCameraId)
  }

  fun setMuted(isMuted: Boolean) {
    streamer.audioInput.isMuted = isMuted
  }

  /** Returns once the server takes the picture. */
  suspend fun start(address: String) {
    val last = broadcast
    val answer = CompletableDeferred<Unit>()
    broadcast = scope.launch(start = CoroutineStart.UNDISPATCHED) {
      try {
        withContext(NonCancellable) { last?.cancelAndJoin() }
        send(address)
        answer.complete(Unit)
        streamer.isStreamingFlow.first { isStreaming -> !isStreaming }
        onLost(Unit)
      } finally {
        withContext(NonCancellable) { streamer.close() }
      }
    }
    broadcast?.invokeOnCompletion { answer.cancel() }
    answer.await()
  }

  private suspend fun send(address: String) {
    camera.withLock {
      streamer.setAudioSource(MicrophoneSourceFactory())
      streamer.setAudioConfig(SOUND)
    }
    streamer.open(ServerConnection.to(address))
    streamer.startStream()
  }

  fun stop() {
    broadcast?.cancel()
  }

  /** Returns whether the camera has one. */
  suspend fun light(isOn: Boolean): Boolean = camera.withLock {
    val source = streamer.videoInput.sourceFlow.value as? ICameraSource
    val flash = source?.settings?.flash?.takeIf { it.isAvailable }
    flash?.setIsEnable(isOn)
    flash != null
  }

  fun close() {
    stop()
    changeCamera {
      withTimeoutOrNull(GOODBYE_MS) {
        broadcast?.join()
        preview.setVideoSourceProvider(null)
      }
      streamer.release()
    }
  }
}
