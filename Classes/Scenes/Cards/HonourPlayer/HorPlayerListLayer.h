#pragma once

#include <map>

#include "Model/Cards/HonourPlayer/HonourPlayerModel.h"
#include "Scenes/Cards/HonourPlayer/HonourGrid.h"

// All honour players of the club. Identical cards share one entry, unless they are followed or bound.
class HorPlayerListLayer : public HonourGrid {
 public:
  bool init() override;
  void leftItemCb(Object* sender) override;

 private:
  using Ids = std::vector<long long>;

  void gather() override;
  void tapped(ConfigCardItem& entry) override;
  void redrawn() override;
  bool filterHolds() const override { return !following_; }
  bool showsLargeCards() const override { return large_ && !following_; }
  void fillCell(Node& cell, const Ref<ConfigCardItem>& entry) override;

  Ids idsOf(const PlayerInstanceVo& player) const;  // ids of all cards that share the player's entry
  void setFollowing(bool following);
  void switchBtnCallback();
  void shaixuanCallback() { openFilter("honour_no_player"); }
  void batchBtnCallback();
  void focusBtnCallback();
  void conFoucsBtnCallback();
  void focusSomePlayerCb();

  bool large_ = true, following_ = false;
  std::map<std::string, Ids> twins_;
  Ids focusIds_;  // ids in the open request
  ControlButton *batch_ = nullptr, *confirm_ = nullptr, *switch_ = nullptr, *filterButton_ = nullptr;
  Pending<HonourPlayerModel> request_;
};
