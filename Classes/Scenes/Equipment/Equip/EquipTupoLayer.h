#pragma once
#include "Model/Equipment/Equip/EquipmentModel.h"
#include "Scenes/Common/Cards/CardSlot.h"
#include "Scenes/Common/Cards/EquipItems.h"
#include "Scenes/Common/Goods/HeldItems.h"
#include "Scenes/Common/Pages/SubLayer.h"

class LabelCoin;

// The breakthrough: a piece at its top level gets one more star, up to the tenth, for coins and two materials.
class EquipTupoLayer : public SubLayer {
 public:
  explicit EquipTupoLayer(long long equipId) : bigCardId_(equipId) {}
  bool init() override;
  void onEnter() override;

 private:
  EquipmentInstanceVo* piece() const;
  LabelCoin* addCoins(const char* name, Vec place);
  void updateInfo();
  void updateTupo(const EquipmentInstanceVo& piece);
  void updateCost();
  void cardItemCb();
  void bigCardBgClickCb(const Ref<ConfigEquipItem>& item);
  void juexingBtnCallback();
  void awakeCb(EquipmentModel& model);

  long long bigCardId_, requestedId_ = 0;
  Widget* root_ = nullptr;
  CardSlot<EquipBigItem>* slot_ = nullptr;
  LabelCoin* needCoins_ = nullptr;
  HeldItems held_;
  Pending<EquipmentModel> request_;
};
