#pragma once
#include "Data/Records/ClothInfoVo.h"
#include "Model/Squads/Cloth/ClothModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Squads/Cloth/KitMode.h"

// Lists all kits of the club, three in a row, including those of which it only has pieces.
class ClothBagLayer : public SubLayer {
 public:
  explicit ClothBagLayer(const KitMode& mode = kClubKits) : mode_(mode) {}
  bool init() override;
  void onEnter() override;

 protected:
  virtual void updateInfo();  // called when the kits are loaded
  const KitMode& mode_;

 private:
  void onInfo(ClothModel& model);
  void refreshCloth(Widget& cell, ClothInfoVo* kit);
  void cellCallback(Widget* cell);

  ListView* list_ = nullptr;
  Pending<ClothModel> bag_;
};
