#pragma once
#include <vector>

#include "Model/Equipment/Equip/EquipAchieveModle.h"
#include "Net/Pending.h"
#include "Scenes/Collections/Collection/CollectionPops.h"

class MixedRowList;

// The levels of the equipment collection with their rewards. Posts "EquipActiveTip" when a reward has been claimed.
class EquipLevelPop : public CollectionBoardPop {
 public:
  using Levels = std::vector<Ref<EquipAchieveLevelVo>>;

  explicit EquipLevelPop(int collect) : collect_(collect) {}
  bool init() override;
  void onEnter() override;

  // Returns the index of the first level with an unclaimed reward. Without one, returns the first level not reached
  // yet.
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
