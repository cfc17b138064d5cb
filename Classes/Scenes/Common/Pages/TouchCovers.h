#pragma once
#include <optional>
#include <string>

#include "Net/QuestionRetry.h"
#include "engine/scene/layer.h"

// Blocks all touches while an animation or a prize draw on the screen must not be disturbed. It is a child of the
// screen, and ends at the latest when the screen leaves the stage: leaving midway can't lock the game.
//   cover_ = add(make<TouchCover>());      // in init()
//   cover_->show();                        // the animation begins; hide() at its end
//   cover_->show({this, &Wheel::skip});    // a tap calls this; the cover stays until hide()
class TouchCover : public Layer {
 public:
  TouchCover() { setZ(99); }  // in front of the screen's back bar, behind its pops
  void show(const Call<>& tapped = {});
  void hide();
  bool isUp() const { return takesTouches(); }
  void onExit() override;
  bool touchBegan(const Touch&) override;
  void touchEnded(const Touch&) override;
  bool backKey() override;  // like a tap, between show() and hide()

 private:
  Call<> tapped_;
  std::optional<QuestionRetry::Pause> pause_;
};

// Like TouchCover, but a child of the running scene: it stays when another screen opens, until hide(). At most one
// TouchDisabled exists.
class TouchDisabled : public Layer {
 public:
  static void show();
  static void hide();
  bool init() override;
  bool touchBegan(const Touch&) override { return true; }
  bool backKey() override { return true; }
};

// Blocks all touches like TouchDisabled, and posts a notification at each tap. At most one TouchPostNotify exists.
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

// Shows sparks wherever the player touches the window. The touch still reaches the node below.
class TouchEffectLayer : public Layer {
 public:
  bool init() override;
  bool touchBegan(const Touch& touch) override;
};
