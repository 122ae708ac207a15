package com.zelvo.onlinepay;

import android.app.Activity;
import android.content.Intent;
import android.os.Bundle;

/** WeChat comes back to the app through it; it shows nothing and makes way for the app's own screen. */
public class WeChatAnswerActivity extends Activity {
  @Override
  protected void onCreate(Bundle state) {
    super.onCreate(state);
    take(getIntent());
  }

  @Override
  protected void onNewIntent(Intent intent) {
    super.onNewIntent(intent);
    take(intent);
  }

  private void take(Intent answer) {
    OnlinePayModule.handle(answer);
    // The app was ended meanwhile, and none of its screens is left to come back to.
    if (isTaskRoot()) startActivity(getPackageManager().getLaunchIntentForPackage(getPackageName()));
    finish();
  }
}
