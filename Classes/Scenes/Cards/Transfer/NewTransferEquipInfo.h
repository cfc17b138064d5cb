#pragma once
#include "Model/Cards/Transfer/EquipTransfer.h"
#include "Scenes/Common/Pages/SubLayer.h"

class EquipBigItem;

// All details of a piece of equipment, as it would be after a transfer.
class NewTransferEquipInfo : public SubLayer {
 public:
  explicit NewTransferEquipInfo(const equipTransfer::Side& side) : side_(side) {}
  static void showOn(EquipBigItem& card, const equipTransfer::Side& side);
  bool init() override;
  void onEnter() override;

 private:
  equipTransfer::Side side_;
};
