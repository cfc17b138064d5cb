#pragma once
#include <vector>

#include "Model/Equipment/Equip/EquipAchieveModle.h"
#include "Net/Pending.h"
#include "Scenes/Collections/Collection/CollectionPops.h"

class MixedRowList;

// The levels of the equipment collection, with their rewards. Posts "EquipActiveTip" when one has been claimed.
class EquipLevelPop : public CollectionBoardPop {
 public:
  using Levels = std::vector<Ref<EquipAchieveLevelVo>>;

  explicit EquipLevelPop(int collect) : collect_(collect) {}
  bool init() override;
  void onEnter() override;

  // From 0: the row of the first reward that waits, else of the first level that is not reached.
  static int rowThatMatters(const Levels& levels, int collect);

 private:
  void enterCb(EquipAchieveModle& model);
  void showLevel(Widget& row, size_t index);
  void autoScroll();
  void lingquBtnCallback(Widget* button);
  void lingquCb(EquipAchieveModle& model);

  int collect_;
  Levels levels_;
  Ref<EquipAchieveLevelVo> claimed_;
  MixedRowList* list_ = nullptr;
  Pending<EquipAchieveModle> request_;
};

// What the complete sets of the equipment collection add to the eight attributes.
class EquipProPop : public CollectionBoardPop {
 public:
  bool init() override;
};
