package com.kestrom.goalmere;

/** A player starts the app, closes the store's window, and logs in with the button that appears then. */
class FirstStart {
  static void await(App app, String line) throws InterruptedException {
    final long end = System.nanoTime() + 120_000_000_000L;
    while (!Goalmere.hasLogged(line)) {
      BothWays.expect(app.isAlive() && System.nanoTime() < end, line + " does not come: " + Goalmere.log);
      Thread.sleep(10);
    }
  }

  public static void main(String[] arguments) throws Exception {
    System.load(arguments[0]);
    try {
      GameSurface.start(arguments[1], arguments[1], 640, 1136, false);
      throw new AssertionError("it starts without settings");
    } catch (IllegalStateException refusal) {
      BothWays.expect(refusal.getMessage().endsWith(arguments[1] + "/config/settings.json"), refusal.getMessage());
    }
    BothWays.expect(!GameSurface.frame(0), "nothing runs after the refusal");

    final App app = new App(arguments[1], arguments[2], 640, 1136);
    app.start();
    await(app, "Java_com_kestrom_goalmere_Goalmere_onShowLoginBt");
    app.pause();
    app.comeBack();
    Goalmere.sessions.add("session 7");
    while (!Goalmere.sessions.isEmpty() && app.isAlive()) {
      app.tap(320, 1136 * 3 / 4);
      Thread.sleep(50);
    }
    await(app, "channel login: account");
    Goalmere.quitGame();
    app.join();
    System.out.println("done");
  }
}
