package app.zolvane.client

import android.app.ActivityManager
import android.app.Application
import com.intercom.reactnative.IntercomModule
import com.reactnativecommunity.asyncstorage.AsyncLocalStorageUtil
import com.reactnativecommunity.asyncstorage.ReactDatabaseSupplier

/**
 * Android ends a game that rests behind another app, and later begins with the window that was in front. If that is
 * the support chat's, or a push message of support leads there, it would crash: its service has to run before.
 */
fun Application.resumeSupportChat(key: String) {
  val isBehindOthers = runCatching {
    getSystemService(ActivityManager::class.java).appTasks.any { it.taskInfo.numActivities > 1 }
  }
  if (!isBehindOthers.getOrDefault(false)) return
  val notes = ReactDatabaseSupplier.getInstance(this).get()
  val appId = AsyncLocalStorageUtil.getItemImpl(notes, "supportChat") ?: return // see src/platform/supportChat.ts
  IntercomModule.initialize(this, key, appId)
}
