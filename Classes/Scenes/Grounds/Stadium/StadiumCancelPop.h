#pragma once
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Grounds/Stadium/BuildingKind.h"

// Asks whether an upgrade is to be given up. A yes posts kNotice with the building's number.
class StadiumCancelPop : public Pop {
 public:
  static constexpr const char* kNotice = "kStadiumCancelPopNitify";
  static void show(Building building);  // nothing while one is shown

  explicit StadiumCancelPop(Building building) : building_(building) {}
  bool init() override;

 private:
  void okBtnCallback();
  Building building_;
};
