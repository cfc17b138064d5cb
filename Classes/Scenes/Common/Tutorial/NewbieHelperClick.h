#pragma once
#include <string>

#include "engine/draw/sprite.h"
#include "engine/scene/layer.h"

// Base of the tutorial's overlays, which are in front of everything else and block all touches.
class GuideOverlay : public ColorLayer {
 public:
  explicit GuideOverlay(int opacity);
  bool touchBegan(const Touch&) override;
  bool backKey() override { return true; }  // the player can't leave the screen during a lesson
  static bool isShown();
  void autoHide(float seconds);  // closes the overlay after this time

 protected:
  static void put(const Ref<Node>& overlay);   // adds it to the running scene
  static void putHint(const Ref<Node>& hint);  // replaces the hint that the lesson has shown before
  // Shows a pulsing ring around a position, and a hand that points at it.
  void pointAt(Vec point, bool flipped, std::string_view hand = "clickdown.png",
               std::string_view ring = "clickmask000.png");
  bool isOnRing(const Touch& touch) const { return ring_ && ring_->box().contains(toOwn(touch.now)); }
  void playClickAnim();  // draws attention to the position once more

  Sprite *ring_ = nullptr, *hand_ = nullptr;
  Vec point_;
};

// Points at something that the player has to tap. A tap there does what a tap on the thing itself would do. The id is
// lesson * 100 + stage.
class NewbieHelperClick : public GuideOverlay {
 public:
  static constexpr int kWayBack = 1;       // id of the pointer that leads to the home tab
  static constexpr int kAssistant = 2700;  // id of the pointer that opens the assistant's services
  static void show(int id, Vec point, bool blocking);
  NewbieHelperClick(int id, Vec point, bool blocking);
  bool touchBegan(const Touch& touch) override { return blocking_ && GuideOverlay::touchBegan(touch); }
  bool backKey() override { return blocking_; }
  void touchEnded(const Touch& touch) override;
  static void switchStep(int id);
  static Vec getPositionWithTag(int tag);  // reads the position from a text; (0, 0) if there is none

 private:
  int id_;
  bool blocking_;
};
