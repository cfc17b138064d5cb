#pragma once
#include "Data/Grounds/StadiumCheerData.h"
#include "Model/Grounds/Cheerleaders/StadiumCheerModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Goods/HeldItems.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The three bonuses that the stadium's cheers give to one line of the lineup. Each can be raised by one level or by
// ten.
class StadiumCheerInfoLayer : public SubLayer {
 public:
  // "slot": 1 forwards, 2 midfield, 3 defence, 4 goalkeeper.
  explicit StadiumCheerInfoLayer(int slot) : slot_(slot) {}
  bool init() override;
  void onEnter() override;

 private:
  struct Growth {
    int level = 0;
    bool atTop = false;
    StadiumCheerVo next;  // the next level; at the top, the present one
  };
  StadiumCheerVo* stored(int type) const;
  Growth growthOf(int type) const;
  void showItem(int type);
  void showItems();
  bool mayRaise(int type);
  void raiseOne(Widget* button);
  void raiseTen(Widget* button);
  void levelUpCb(StadiumCheerModle& model);

  int slot_, raising_ = 0;
  StadiumCheerVo paid_;  // the level that was requested, with its price
  Widget* root_ = nullptr;
  HeldItems held_;
  Pending<StadiumCheerModle> raise_;
};
