package com.kestrom.goalmere;

import java.util.concurrent.CountDownLatch;
import java.util.concurrent.LinkedBlockingQueue;

/**
 * A small app around the game. This thread stands for the GL thread of a phone's surface view, and post() for the
 * view's queueEvent(); all else may be called on the app's main thread.
 */
class App extends Thread {
  private final LinkedBlockingQueue<Runnable> waiting = new LinkedBlockingQueue<>();
  private final String data, resources;
  private final int width, height;

  App(String data, String resources, int width, int height) {
    this.data = data;
    this.resources = resources;
    this.width = width;
    this.height = height;
  }

  @Override
  public void run() {
    GameSurface.start(data, resources, width, height, false);
    long before = System.nanoTime();
    for (boolean goesOn = true; goesOn;) {
      for (Runnable next; (next = waiting.poll()) != null;) next.run();
      final long now = System.nanoTime();
      goesOn = GameSurface.frame((now - before) / 1e9f);
      before = now;
      try {
        sleep(10);
      } catch (InterruptedException end) {
        break;
      }
    }
    GameSurface.stop();
  }

  void post(Runnable call) { waiting.add(call); }

  void tap(float x, float y) {
    post(() -> GameSurface.press(x, y));
    post(() -> GameSurface.lift(x, y));
  }

  /** Returns when the game has saved everything: the system may end the app right afterwards. */
  void pause() throws InterruptedException {
    final CountDownLatch done = new CountDownLatch(1);
    post(() -> {
      GameSurface.pause();
      done.countDown();
    });
    done.await();
  }

  void comeBack() { post(GameSurface::resume); }
}
