package com.kestrom.goalmere;

import java.util.ArrayList;
import java.util.Collections;
import java.util.List;

/**
 * Loads the game into this virtual machine. Events of many threads have to come back from the game's own thread, each
 * with its texts and in the order in which its thread sent it.
 */
class BothWays {
  static native void echo(); // the game answers each event with a toast: name, parameters

  static void expect(boolean fine, String what) {
    if (!fine) throw new AssertionError(what);
  }

  static void type() {
    expect(GameSurface.inputType() == 0 && GameSurface.typedText() == null && GameSurface.typingPlace() == null, "idle");
    GameSurface.press(320, 1036);
    GameSurface.lift(320, 1036);
    expect(GameSurface.inputType() == 1, "a keyboard for text");
    GameSurface.type("足🥅球");
    GameSurface.erase();
    expect("足🥅".equals(GameSurface.typedText()), GameSurface.typedText());
    GameSurface.keyboardCovers(400);
    GameSurface.frame(0);
    final int[] place = GameSurface.typingPlace();
    expect(place[0] == 220 && place[2] == 200 && place[3] == 40 && place[1] + place[3] < 736, "above the keyboard");
    GameSurface.confirm();
    GameSurface.keyboardCovers(0);
    expect(GameSurface.inputType() == 0, "typed");
  }

  public static void main(String[] arguments) throws Exception {
    System.load(arguments[0]);
    Goalmere.secrets.put("token", "令牌");
    Goalmere.version = null;
    GameSurface.start(arguments[1], arguments[2], 640, 1136, false);
    final int before = Thread.activeCount();
    echo();
    expect(Goalmere.log.contains("4 from a thread of the game"), "other threads log, too");
    expect(Thread.activeCount() == before, "a thread that ends leaves the virtual machine first");
    expect("新的".equals(Goalmere.secrets.get("token")), "the app's keystore holds the secrets");
    expect(Goalmere.log.contains("4 company name:kestrom"), "the app gets the log");
    expect(Collections.frequency(Goalmere.log, "5 the app has no method playVideo()V") == 1, "" + Goalmere.log);
    type();
    final int threads = 6, rounds = 300;
    List<Thread> all = new ArrayList<>();
    for (int t = 0; t < threads; ++t) {
      final int own = t;
      Thread thread = new Thread(() -> {
        for (int i = 0; i < rounds; ++i) Goalmere.getAppInfoResp(own, "版本" + i, "🥅");
      });
      thread.start();
      all.add(thread);
    }
    while (Goalmere.toasts.size() < threads * rounds) expect(GameSurface.frame(1 / 60f), "the game goes on");
    for (Thread thread : all) thread.join();
    int[] next = new int[threads];
    for (String toast : Goalmere.toasts) {
      String[] parts = toast.split("\\|", -1);
      int from = Integer.parseInt(parts[1]);
      expect(toast.equals("getAppInfo|" + from + "|版本" + next[from]++ + "|🥅"), toast);
    }

    Goalmere.toasts.clear();
    Goalmere.onUpdateResult(-1);
    Goalmere.onVideoEnd();
    Goalmere.onShowLoginBt();
    Goalmere.onLoginAfterInit();
    Goalmere.onUcPayResult(7);
    Goalmere.uploadDeviceIdResp(null);
    Goalmere.onSendUcSidToServer("secret 1");
    Goalmere.onAccountSwitch("secret 2");
    Goalmere.getDeviceIdResp("id");
    GameSurface.frame(0);
    String heard = String.join(" ", Goalmere.toasts);
    expect(heard.equals("checkUpdate|-1|| video||| ucShowLoginBt||| ucLogin||| ucPayResultResp|7|| uploadDeviceId|||"
        + " ucSid|secret 1|| ucAccountSwitch|secret 2|| getDeviceId|id||"), heard);
    expect(Goalmere.log.stream().noneMatch(line -> line.contains("secret ")), "the store's sessions are not logged");

    Goalmere.toasts.clear();
    Goalmere.onVideoEnd();
    Goalmere.quitGame();
    expect(!GameSurface.frame(0), "the game ends");
    expect(Goalmere.toasts.isEmpty(), "what was waiting is dropped");
    GameSurface.stop();

    Goalmere.quitGame();
    GameSurface.start(arguments[1], arguments[2], 640, 1136, false);
    expect(GameSurface.frame(0), "an end that comes late is not the next start's");
    expect(!GameSurface.backKey(), "nobody wants the back key on the logo");
    GameSurface.stop();
    System.out.println("done");
  }
}
