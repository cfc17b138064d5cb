#pragma once
#include "Scenes/Common/Tutorial/NewbieHelperClick.h"

// Base of dialogs in which the guide speaks: a figure with a speech bubble.
class GuideSpeech : public GuideOverlay {
 protected:
  explicit GuideSpeech(const std::string& text) : GuideSpeech(180) { speak(text); }
  explicit GuideSpeech(int opacity) : GuideOverlay(opacity) {}
  void speak(const std::string& text, float fontSize = 18, bool goesOn = true);
};

// Shows the text of a lesson's stage, and continues at a tap. Can also show any other text, which a tap closes.
class NewbieHelperPop : public GuideSpeech {
 public:
  // If "point" is (0, 0), the lesson ends after this dialog.
  static void show(int step, int sub, Vec point);
  static void show(const std::string& text);
  NewbieHelperPop(int step, int sub, Vec point);
  explicit NewbieHelperPop(const std::string& text) : GuideSpeech(text) {}
  void touchEnded(const Touch&) override;

 private:
  static void switchStep(int step, int sub, Vec point);
  int step_ = -1, sub_ = 0;
};

// Points at a position, and posts a notification when the player taps there.
class NewbieHelperTipPop : public GuideOverlay {
 public:
  static void show(Vec point, bool flipped, bool hitRequired, const std::string& name, Ref<Object> object,
                   bool closesOnMiss);
  NewbieHelperTipPop(bool hitRequired, const std::string& name, bool closesOnMiss)
      : GuideOverlay(0), hitRequired_(hitRequired), closesOnMiss_(closesOnMiss), name_(name) {}
  void touchEnded(const Touch& touch) override;

 private:
  bool hitRequired_, closesOnMiss_;
  std::string name_;
};

// Explains a feature when the player opens it for the first time.
class NewbieHelperEnterPop : public GuideSpeech {
 public:
  static void show(int feature);
  static void show(const std::string& text);
  explicit NewbieHelperEnterPop(const std::string& text) : GuideSpeech(text) {}
  void touchEnded(const Touch&) override { remove(); }
};

// Shows a stage that "help.json" describes: a dialog, a pointer at a position that stays bright, or both. Can also show
// any other text, which a tap closes.
class NewbieHelperClickPop : public GuideSpeech {
 public:
  static void show(int step, int sub, Vec point);
  static void show(const std::string& text);
  NewbieHelperClickPop(int step, int sub, Vec point);
  explicit NewbieHelperClickPop(const std::string& text);
  void touchEnded(const Touch& touch) override;

 private:
  void darkenAround(Vec place);
  int step_ = -1, sub_ = 0;
};
