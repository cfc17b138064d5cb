#pragma once
#include "Scenes/Squads/Cloth/ClothBagLayer.h"

// Where one of the hub's bonuses comes from: the kits of this kind, also those that are still to be made.
class ClothPropLayer : public ClothBagLayer {
 public:
  explicit ClothPropLayer(int label = 1, const KitMode& mode = kClubKits) : ClothBagLayer(mode), label_(label) {}
  bool init() override;

 private:
  void updateInfo() override;
  void showRow(Widget& row, size_t index);

  int label_;  // the hub's
  std::vector<Ref<ClothInfoVo>> kits_;
  RowList* rows_ = nullptr;
};
