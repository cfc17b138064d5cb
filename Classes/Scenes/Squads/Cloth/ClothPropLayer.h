#pragma once
#include "Scenes/Squads/Cloth/ClothBagLayer.h"

// Lists the kits that give one kind of bonus, including those that are not made yet.
class ClothPropLayer : public ClothBagLayer {
 public:
  explicit ClothPropLayer(int label = 1, const KitMode& mode = kClubKits) : ClothBagLayer(mode), label_(label) {}
  bool init() override;

 private:
  void updateInfo() override;
  void showRow(Widget& row, size_t index);

  int label_;  // number of the bonus in kKitBonuses, from 1
  std::vector<Ref<ClothInfoVo>> kits_;
  RowList* rows_ = nullptr;
};
