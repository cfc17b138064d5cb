package com.kestrom.goalmere;

/** The surface on which the game is drawn. All methods are called on the thread on which start() has run. */
class GameSurface {
  static native void start(String data, String resources, int width, int height, boolean drawing);
  static native boolean frame(float seconds);
  static native void stop();
  static native void newContext();

  static native void press(float x, float y);
  static native void move(float x, float y);
  static native void lift(float x, float y);
  static native void cancel();
  static native boolean backKey();

  static native int inputType();
  static native String typedText();
  static native int[] typingPlace();
  static native void keyboardCovers(int pixels);
  static native void type(String text);
  static native void erase();
  static native void confirm();
  static native void dismiss();

  static native void pause();
  static native void resume();
}
