#pragma once
#include "Model/Cards/FightSpirit/FightSpititModel.h"
#include "Net/Pending.h"
#include "Scenes/Cards/FightSpirit/SpiritView.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The six slots of one player, as the sectors of a hexagon, and what he gains by them.
class FightSpiritAttrLayer : public SubLayer {
 public:
  explicit FightSpiritAttrLayer(const SpiritWearer& wearer) : wearer_(wearer) {}
  bool init() override;
  void onEnter() override;

  static int slotAt(Vec fromMiddle);  // 1 is at the top, the others follow anticlockwise; 0 in the very middle

 private:
  Dictionary<FightSpiritVo> worn() const { return spiritsWornBy(wearer_.playerId, spirits::of(wearer_.layerType)); }
  void showSlots();
  void updateWearInfo();
  void onHexagon();
  void recommend();
  void requestWear(long long id);
  void oneKeyWear();
  void listInfoCb();
  void requestOneKey();
  void oneKeyCb(FightSpititModel& model);
  void wearCb(FightSpititModel& model);
  void oneKeyUnload();
  void unloadCb(FightSpititModel& model);

  SpiritWearer wearer_;
  Widget *root_ = nullptr, *hexagon_ = nullptr;
  Pending<FightSpititModel> request_;
};
