package com.zelvo.onlinepay;

import android.app.Activity;
import android.content.Intent;
import com.alipay.sdk.app.PayTask;
import com.facebook.react.bridge.Arguments;
import com.facebook.react.bridge.Callback;
import com.facebook.react.bridge.Dynamic;
import com.facebook.react.bridge.ReactApplicationContext;
import com.facebook.react.bridge.ReactContextBaseJavaModule;
import com.facebook.react.bridge.ReactMethod;
import com.facebook.react.bridge.ReadableMap;
import com.facebook.react.bridge.ReadableType;
import com.facebook.react.bridge.WritableMap;
import com.tencent.mm.opensdk.modelbase.BaseReq;
import com.tencent.mm.opensdk.modelbase.BaseResp;
import com.tencent.mm.opensdk.modelbiz.WXLaunchMiniProgram;
import com.tencent.mm.opensdk.modelpay.PayReq;
import com.tencent.mm.opensdk.modelpay.PayResp;
import com.tencent.mm.opensdk.openapi.IWXAPI;
import com.tencent.mm.opensdk.openapi.IWXAPIEventHandler;
import com.tencent.mm.opensdk.openapi.WXAPIFactory;
import java.util.Map;

/** Drives the WeChat and Alipay apps, as src/native/otherApps/OnlinePay.ts asks for it. */
public class OnlinePayModule extends ReactContextBaseJavaModule implements IWXAPIEventHandler {
  /** Null while the app's scripts don't run; an answer that comes then has no screen that waits for it. */
  private static OnlinePayModule current;

  private final ReactApplicationContext context;
  private IWXAPI wechat;

  public OnlinePayModule(ReactApplicationContext context) {
    super(context);
    this.context = context;
    current = this;
  }

  @Override
  public String getName() {
    return "OnlinePay";
  }

  /** Takes the answer with which WeChat comes back to the app. */
  static void handle(Intent answer) {
    if (current != null && current.wechat != null) current.wechat.handleIntent(answer, current);
  }

  @ReactMethod
  public void isWXAppSupportApi(Callback answer) {
    answer.invoke(WXAPIFactory.createWXAPI(context, null).isWXAppInstalled());
  }

  @ReactMethod
  public void registerWxApp(String appId, Callback answer) {
    wechat = WXAPIFactory.createWXAPI(context, appId);
    answer.invoke(wechat.registerApp(appId));
  }

  @ReactMethod
  public void wxPay(ReadableMap order, Callback answer) {
    PayReq request = new PayReq();
    request.appId = field(order, "appid");
    request.partnerId = field(order, "partnerid");
    request.prepayId = field(order, "prepayid");
    request.nonceStr = field(order, "noncestr");
    request.timeStamp = field(order, "timestamp");
    request.sign = field(order, "sign");
    // The only value that WeChat knows for payments out of apps.
    request.packageValue = "Sign=WXPay";
    answer.invoke(wechat != null && wechat.sendReq(request));
  }

  /** The program is an id, or a record of its `mpid` and the `path` of a page. */
  @ReactMethod
  public void wxLaunchMp(Dynamic program, Callback answer) {
    WXLaunchMiniProgram.Req request = new WXLaunchMiniProgram.Req();
    if (program.getType() == ReadableType.Map) {
      request.userName = program.asMap().getString("mpid");
      request.path = program.asMap().getString("path");
    } else {
      request.userName = program.asString();
    }
    answer.invoke(wechat != null && wechat.sendReq(request));
  }

  /** Alipay holds the thread until the user has paid or given up. */
  @ReactMethod
  public void aliPay(String order, Callback answer) {
    Activity activity = context.getCurrentActivity();
    if (activity == null) answer.invoke();
    else new Thread(() -> answer.invoke(new PayTask(activity).payV2(order, true).get("resultStatus"))).start();
  }

  @Override
  public void onReq(BaseReq request) {}

  /** Mini programs answer here, too. */
  @Override
  public void onResp(BaseResp answer) {
    if (!(answer instanceof PayResp)) return;
    WritableMap result = Arguments.createMap();
    result.putInt("errCode", answer.errCode);
    result.putString("errStr", answer.errStr);
    context.emitDeviceEvent("toWXPayCallback", result);
  }

  /** Servers spell the names with capitals or without, and send some values as numbers. */
  private static String field(ReadableMap order, String name) {
    Map<String, Object> fields = order.toHashMap();
    for (Map.Entry<String, Object> field : fields.entrySet()) {
      if (!field.getKey().equalsIgnoreCase(name) || field.getValue() == null) continue;
      Object value = field.getValue();
      return value instanceof Double ? Long.toString(((Double) value).longValue()) : value.toString();
    }
    return null;
  }
}
