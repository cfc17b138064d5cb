#pragma once
#include "Net/Pending.h"
#include "Scenes/Common/Cards/EquipItems.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Equipment/Gear/GearMode.h"

// Adds another piece as a soul to a piece of equipment, the host, and shows the bonus. A soul is removed on its own
// info screen.
class EquipAddSoulLayer : public SubLayer {
 public:
  explicit EquipAddSoulLayer(long long hostId, const GearMode& mode = kClubGear) : hostId_(hostId), mode_(&mode) {}
  bool init() override;
  void onEnter() override;

 private:
  const EquipmentInstanceVo* host() const;
  const EquipmentInstanceVo* soul() const;
  void addSection(int number, const char* titleKey);
  void updateEquipInfo();
  void showConditions(const EquipmentInstanceVo& host, const EquipmentInstanceVo* soul);

  void addEquipSoul();
  void equipListCallback(const Ref<ConfigEquipItem>& item) { requestAddSoul(item->equipVo.getId()); }
  void requestAddSoul(long long soulId);
  void addSoulCb();

  long long hostId_, pickedId_ = 0;
  const GearMode* mode_;
  Widget* root_ = nullptr;
  EquipBigItem* card_ = nullptr;
  EquipSmallItem* slot_ = nullptr;
  Pending<EquipmentModel> request_;
};
