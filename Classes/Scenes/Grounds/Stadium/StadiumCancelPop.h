#pragma once
#include "Scenes/Common/Pops/Answer.h"
#include "Scenes/Common/Pops/Pop.h"

// Asks the player whether to cancel an upgrade.
class StadiumCancelPop : public Pop {
 public:
  static void show(const Answer& yes);  // does nothing if the pop is already open

  explicit StadiumCancelPop(const Answer& yes) : yes_(yes) {}
  bool init() override;

 private:
  void okBtnCallback();
  Answer yes_;
};
