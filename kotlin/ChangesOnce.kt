package app.zolvane.client

import com.facebook.react.modules.network.OkHttpClientProvider
import java.util.concurrent.TimeUnit
import okhttp3.ConnectionPool
import okhttp3.Interceptor
import okhttp3.Protocol
import okhttp3.RequestBody
import okhttp3.Response
import okio.Buffer
import okio.BufferedSink

/**
 * Sets how the game's requests are sent. Pings find connections that have died in silence, as in a tunnel: OkHttp
 * would go on asking them for minutes. Those that rest end soon, so that the phone can rest too.
 */
fun sendChangesOnce() = OkHttpClientProvider.setOkHttpClientFactory {
  val connections = ConnectionPool(5, 1, TimeUnit.MINUTES)
  OkHttpClientProvider.createClientBuilder()
    .pingInterval(10, TimeUnit.SECONDS)
    .connectionPool(connections)
    .addInterceptor(ChangesOnce(connections))
    .build()
}

/**
 * When a connection breaks before the answer, OkHttp sends a request again by itself. What the server had done
 * already would be done, and paid, twice: the game is told of the failure instead, and looks first. The server may
 * also have closed a resting connection. Only HTTP/2 notices: over HTTP/1.1, each change gets a new one.
 */
private class ChangesOnce(private val connections: ConnectionPool) : Interceptor {
  private var isHttp2 = false

  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val change = request.body?.takeIf(::isChange) ?: return chain.proceed(request)
    if (!isHttp2) connections.evictAll()
    val answer = chain.proceed(request.newBuilder().method(request.method, Once(change)).build())
    isHttp2 = answer.protocol == Protocol.HTTP_2
    return answer
  }

  private fun isChange(body: RequestBody) =
    body.contentType()?.subtype == "json" && "mutation " in Buffer().also(body::writeTo).readUtf8()
}

private class Once(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
  override fun isOneShot() = true
}
