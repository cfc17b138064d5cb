package com.kestrom.goalmere;

import java.util.ArrayList;
import java.util.Collections;
import java.util.HashMap;
import java.util.List;
import java.util.Map;
import java.util.Queue;
import java.util.concurrent.ConcurrentLinkedQueue;

/** The app's side: the methods that the game calls, and the events that it gets. The store is simulated. */
public class Goalmere {
  static final List<String> toasts = new ArrayList<>();
  static final List<String> log = Collections.synchronizedList(new ArrayList<>());
  static final Map<String, String> secrets = new HashMap<>();

  /** Null: the game gets no version, and stays on its logo. */
  static String version = "1.0.0";
  /** The results of the store's next logins. If there is none, the player closes the store's window. */
  static final Queue<String> sessions = new ConcurrentLinkedQueue<>();

  static boolean hasLogged(String start) {
    synchronized (log) {
      return log.stream().anyMatch(line -> line.startsWith("4 " + start));
    }
  }

  static native void quitGame();
  static native void onUpdateResult(int result);
  static native void getAppInfoResp(int code, String version, String info);
  static native void onVideoEnd();
  static native void onShowLoginBt();
  static native void onLoginAfterInit();
  static native void onUcPayResult(int result);
  static native void uploadDeviceIdResp(String id);
  static native void onSendUcSidToServer(String session);
  static native void onAccountSwitch(String account);
  static native void getDeviceIdResp(String id);

  static void getAppInfo() {
    if (version != null) getAppInfoResp(0, version, "");
  }
  static void initUcSdk() { onLoginAfterInit(); }
  static void ucLogin() {
    final String session = sessions.poll();
    if (session == null)
      onShowLoginBt();
    else
      onSendUcSidToServer(session);
  }

  static String getCompanyDir() { return "kestrom"; }
  static String getDeviceIdStr() { return "设备⚽🥅"; }
  static int getBattery() { return 61; }
  static long getNow() { return 1700000000123L; }
  static int getNetWorkStatus() { throw new IllegalStateException("no network service"); }
  static String getSecret(String key) { return secrets.getOrDefault(key, ""); }
  static void setSecret(String key, String value) { secrets.put(key, value); }
  static void log(int priority, String line) { log.add(priority + " " + line); }
  static void toast(String text) { toasts.add(text); }
}
