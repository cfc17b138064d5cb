#pragma once
#include "engine/draw/armature.h"
#include "engine/ui/widgets.h"

// The lock on the elite tab, and the animation when the elite matches open. Its position is that of the tab.
class CareerEliteLock : public Node {
 public:
  CareerEliteLock();
  ~CareerEliteLock() override;
  void onExit() override;

  void setLocked(bool locked);
  void springOpen();
  void celebrate();

 private:
  void endCelebration();
  void showSparks();

  Sprite* lock_ = nullptr;
  Armature* light_ = nullptr;
};
