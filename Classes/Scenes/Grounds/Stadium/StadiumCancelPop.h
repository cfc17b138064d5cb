#pragma once
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Common/Pops/PopCallback.h"

// Asks the player whether to cancel an upgrade.
class StadiumCancelPop : public Pop {
 public:
  static void show(const PopCallback& yes);  // does nothing if the pop is already open

  explicit StadiumCancelPop(const PopCallback& yes) : yes_(yes) {}
  bool init() override;

 private:
  void okBtnCallback();
  PopCallback yes_;
};
