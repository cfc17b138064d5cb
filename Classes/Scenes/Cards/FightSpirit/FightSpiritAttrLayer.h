#pragma once
#include "Model/Cards/FightSpirit/FightSpititModel.h"
#include "Net/Pending.h"
#include "Scenes/Cards/FightSpirit/SpiritView.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The six slots for a player's fight spirits, as the sectors of a hexagon, and the bonuses that he gets from them.
class FightSpiritAttrLayer : public SubLayer {
 public:
  explicit FightSpiritAttrLayer(const SpiritWearer& wearer) : wearer_(wearer) {}
  bool init() override;
  void onEnter() override;

  // Returns 1 for the top slot, and higher numbers anticlockwise; 0 if the point is too close to the middle.
  static int slotAt(Vec fromMiddle);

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
