#pragma once
#include "Model/Cards/Transfer/EquipTransfer.h"
#include "Scenes/Common/Pages/SubLayer.h"

class EquipBigItem;

// A piece in full, as a transfer would leave it.
class NewTransferEquipInfo : public SubLayer {
 public:
  explicit NewTransferEquipInfo(const equipTransfer::Side& side) : side_(side) {}
  static void showOn(EquipBigItem& card, const equipTransfer::Side& side);
  bool init() override;
  void onEnter() override;

 private:
  equipTransfer::Side side_;
};
