#pragma once
#include "Data/Records/GoodsExVo.h"
#include "Scenes/Common/Pops/Pop.h"

// Shows what was bought from the scout. The OK button posts "StoreScoutRefresh".
class StoreScoutPropPop : public Pop {
 public:
  explicit StoreScoutPropPop(const Ref<GoodsExVo>& goods) : goods_(goods) {}
  bool init() override;

 private:
  void okBtnCallback();
  Ref<GoodsExVo> goods_;
};

// Invites the player to the scout's shop. The screen that shows this pop must observe "jumpToStoreScout" and open the
// store.
class StoreScoutPop : public Pop {
 public:
  static StoreScoutPop* show(Node* screen = nullptr);
  bool init() override;

 private:
  void goBtnCallback();
};
