#pragma once
#include "engine/draw/armature.h"
#include "engine/ui/widgets.h"

// The lock on the elite tab, and what is shown when the elite matches open. It stands at the tab's place.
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
