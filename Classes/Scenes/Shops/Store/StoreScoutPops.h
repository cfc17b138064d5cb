#pragma once
#include "Data/Records/GoodsExVo.h"
#include "Scenes/Common/Pops/Pop.h"

// What a purchase from the scout has delivered. Its OK posts "StoreScoutRefresh".
class StoreScoutPropPop : public Pop {
 public:
  explicit StoreScoutPropPop(const Ref<GoodsExVo>& goods) : goods_(goods) {}
  bool init() override;

 private:
  void okBtnCallback();
  Ref<GoodsExVo> goods_;
};

// Invites the player to the scout's shop. Who shows it observes "jumpToStoreScout" and opens the store.
class StoreScoutPop : public Pop {
 public:
  static StoreScoutPop* show(Node* screen = nullptr);
  bool init() override;

 private:
  void goBtnCallback();
};
