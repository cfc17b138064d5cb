package com.kestrom.goalmere;

class GameSurface {
  static native void start(String data, String resources, int width, int height, boolean drawing);
  static native boolean frame(float seconds);
  static native void stop();
  static native void press(float x, float y);
  static native void lift(float x, float y);
  static native void backKey();
  static native boolean wantsText();
  static native void pause();
  static native void resume();
}
