#pragma once
#include <string>

#include "engine/draw/sprite.h"
#include "engine/scene/layer.h"

// Lies over everything while the tutorial speaks, and takes every touch.
class GuideOverlay : public ColorLayer {
 public:
  explicit GuideOverlay(int opacity);
  bool touchBegan(const Touch&) override;
  bool backKey() override { return true; }  // nobody leaves the place of a lesson that speaks
  static bool isShown();
  void autoHide(float seconds);  // after that time

 protected:
  static void put(const Ref<Node>& overlay);   // over the running scene
  static void putHint(const Ref<Node>& hint);  // a lesson shows one at a time
  // A ring that breathes round a place, and a hand that points at it.
  void pointAt(Vec point, bool flipped, std::string_view hand = "clickdown.png",
               std::string_view ring = "clickmask000.png");
  bool isOnRing(const Touch& touch) const { return ring_ && ring_->box().contains(toOwn(touch.now)); }
  void playClickAnim();  // shows the place once more

  Sprite *ring_ = nullptr, *hand_ = nullptr;
  Vec point_;
};

// Points at what is to be tapped, and does what the tap would have done. Its id is lesson * 100 + stage.
class NewbieHelperClick : public GuideOverlay {
 public:
  static constexpr int kWayBack = 1;  // the id of a hand that leads home
  static void show(int id, Vec point, bool blocking);
  NewbieHelperClick(int id, Vec point, bool blocking);
  bool touchBegan(const Touch& touch) override { return blocking_ && GuideOverlay::touchBegan(touch); }
  bool backKey() override { return blocking_; }
  void touchEnded(const Touch& touch) override;
  static void switchStep(int id);
  static Vec getPositionWithTag(int tag);  // as the texts tell it; (0, 0) for one that they don't

 private:
  int id_;
  bool blocking_;
};
