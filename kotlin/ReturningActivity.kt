package app.zolvane.client

import android.content.Intent
import android.os.Bundle
import com.facebook.react.ReactActivity
import expo.modules.notifications.service.delegates.ExpoNotificationLifecycleListener

/**
 * Android ends a game that rests, and later builds its window anew with the intent that had opened it long ago. The
 * link or the push message that brings the player back comes right after, when nobody listens yet: it is kept until
 * the game asks for it.
 */
abstract class ReturningActivity : ReactActivity() {
  /** MainActivity calls this first: it hands no saved state on to `super.onCreate`. */
  protected fun forgetOldIntent(savedInstanceState: Bundle?) {
    if (savedInstanceState != null) intent = Intent(Intent.ACTION_MAIN)
  }

  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    if (!reactActivityDelegate.onNewIntent(intent)) {
      ExpoNotificationLifecycleListener().onCreate(this, null)
      super.onNewIntent(intent)
    }
  }
}
