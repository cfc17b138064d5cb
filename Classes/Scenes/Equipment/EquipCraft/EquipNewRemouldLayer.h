#pragma once
#include "Model/Equipment/Equip/EquipmentModel.h"
#include "Scenes/Common/Cards/CardSlot.h"
#include "Scenes/Common/Cards/EquipItems.h"
#include "Scenes/Common/Goods/HeldItems.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Equipment/EquipCraft/RemouldBoard.h"

class LabelCoin;

// Rolls up to five additional attributes of a piece again. The piece's stars open the slots. Locking a slot keeps its
// attribute, at a price.
class EquipNewRemouldLayer : public SubLayer {
 public:
  explicit EquipNewRemouldLayer(long long equipId = 0) : equipId_(equipId) {}
  bool init() override;
  void onEnter() override;

 private:
  void addBalances();
  EquipmentInstanceVo* piece() const;
  Dictionary<EquipRemouldVo> slots() const;  // empty without a piece
  EquipRemouldCost cost() const;
  void updateAllInfo();
  void updateCost();

  void equipSelectCallback();
  void equipListCallback(const Ref<ConfigEquipItem>& item);
  void recallOption();
  void equipItemCb(EquipmentModel& model);
  void chooseOption(int option);

  void toggleLock(int slot);
  void onRemouldLockCb(EquipmentModel& model);
  bool checkCost() const;  // shows a message if something is missing
  void gaiZaoBtnCallback();
  void onEquipRemouldCb(EquipmentModel& model);

  long long equipId_;
  int option_ = 1;
  bool optionRecalled_ = false, backFromPicker_ = false;
  struct {
    long long equipId = 0;
    int option = 0, slot = 0, lockStatus = 0;
    std::vector<int> locked;
  } requested_;
  long long recalled_ = 0;  // id of the piece whose last option was requested
  EquipRemouldPrices prices_;
  HeldItems held_;
  Pending<EquipmentModel> request_;

  RemouldBoard board_;
  CardSlot<EquipBigItem>* card_ = nullptr;
  ControlButton* remould_ = nullptr;
  LabelCoin *lockItems_ = nullptr, *coins_ = nullptr;
  TextView* coinsCaption_ = nullptr;
};
