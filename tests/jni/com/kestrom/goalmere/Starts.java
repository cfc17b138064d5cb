package com.kestrom.goalmere;

/** Starts the library as the app does: first with resources that hold no settings, then with some that do. */
class Starts {
  public static void main(String[] arguments) {
    System.load(arguments[0]);
    try {
      GameSurface.start(arguments[1], arguments[1], 640, 1136, false);
      throw new AssertionError("it starts without settings");
    } catch (IllegalStateException refusal) {
      BothWays.expect(refusal.getMessage().endsWith(arguments[1] + "/config/settings.json"), refusal.getMessage());
    }
    BothWays.expect(!GameSurface.frame(0), "nothing runs after the refusal");
    GameSurface.start(arguments[1], arguments[2], 640, 1136, false);
    for (int i = 0; i < 10; ++i) BothWays.expect(GameSurface.frame(1 / 60f), "the game goes on");
    GameSurface.stop();
    System.out.println("done");
  }
}
