package example.tovi.broadcast

import android.content.Context
import android.net.Uri
import android.util.Log
import io.github.thibaultbee.streampack.core.elements.endpoints.IEndpointInternal
import io.github.thibaultbee.streampack.core.pipelines.IDispatcherProvider
import io.github.thibaultbee.streampack.ext.rtmp.configuration.mediadescriptor.RtmpMediaDescriptor
import io.github.thibaultbee.streampack.ext.rtmp.elements.endpoints.RtmpEndpointFactory
import java.io.IOException
import java.util.concurrent.Executors
import kotlinx.coroutines.asCoroutineDispatcher

internal object ServerConnection : IEndpointInternal.Factory {
  /** When an encrypted connection breaks, the network library throws where nobody can catch it. */
  private val threads = Executors.newCachedThreadPool { task ->
    Thread(task, "broadcast").apply {
      setUncaughtExceptionHandler { thread, error ->
        if (error is IOException) Log.w("Broadcast", error)
        else Thread.getDefaultUncaughtExceptionHandler()?.uncaughtException(thread, error)
      }
    }
  }.asCoroutineDispatcher()

  override fun create(context: Context, dispatcherProvider: IDispatcherProvider): IEndpointInternal {
    val dispatchers = object : IDispatcherProvider by dispatcherProvider {
      override val io = threads
    }
    return RtmpEndpointFactory().create(context, dispatchers)
  }

  /** Left alone, StreamPack drops what follows a question mark in the key, and decodes the key twice. */
  fun to(address: String): RtmpMediaDescriptor {
    val end = address.substringBefore('?').lastIndexOf('/')
    val server = address.take(end)
    val key = Uri.encode(Uri.encode(address.drop(end + 1)))
    return RtmpMediaDescriptor(Uri.parse("$server/$key")) {
      app = Uri.parse(server).path.orEmpty().trim('/')
      tcUrl = server
    }
  }
}
