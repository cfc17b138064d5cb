#pragma once
#include "Scenes/Common/Pops/Answer.h"
#include "Scenes/Common/Pops/Pop.h"

// Asks whether an upgrade is to be given up.
class StadiumCancelPop : public Pop {
 public:
  static void show(const Answer& yes);  // nothing while one is shown

  explicit StadiumCancelPop(const Answer& yes) : yes_(yes) {}
  bool init() override;

 private:
  void okBtnCallback();
  Answer yes_;
};
