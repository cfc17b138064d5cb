#pragma once
#include <optional>
#include <string>

#include "Net/QuestionRetry.h"
#include "engine/scene/layer.h"

// Takes every touch while something in a screen must not be disturbed: an animation, a draw. It is part of the screen
// and ends with its stay on stage at the latest, so a screen that is left in the middle of it locks nothing.
//   cover_ = add(make<TouchCover>());      // in init()
//   cover_->show();                        // the animation begins; hide() at its end
//   cover_->show({this, &Wheel::skip});    // a tap calls this; the cover stays until hide()
class TouchCover : public Layer {
 public:
  TouchCover() { setZ(99); }  // before the screen's back bar, behind its pops
  void show(const Call<>& tapped = {});
  void hide();
  bool isUp() const { return takesTouches(); }
  void onExit() override;
  bool touchBegan(const Touch&) override;
  void touchEnded(const Touch&) override;
  bool backKey() override;  // as a tap, while it is up

 private:
  Call<> tapped_;
  std::optional<QuestionRetry::Pause> pause_;
};

// The same for the whole game, until somebody hides it. There is one at most.
class TouchDisabled : public Layer {
 public:
  static void show();
  static void hide();
  bool init() override;
  bool touchBegan(const Touch&) override { return true; }
  bool backKey() override { return true; }
};

// Takes every touch, for the whole game, and posts a notification at each tap. There is one at most.
class TouchPostNotify : public Layer {
 public:
  static void show(const std::string& notification);
  static void hide();
  bool init() override;
  void setNotify(const std::string& name) { notification_ = name; }
  bool touchBegan(const Touch&) override { return true; }
  void touchEnded(const Touch&) override;
  bool backKey() override { return touchEnded({}), true; }

 private:
  std::string notification_;
};

// Sparks under the finger, all over the game; touches go on to whatever lies below.
class TouchEffectLayer : public Layer {
 public:
  bool init() override;
  bool touchBegan(const Touch& touch) override;
};
