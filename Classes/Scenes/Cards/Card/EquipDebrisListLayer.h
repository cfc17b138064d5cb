/*
 * Declares the equipment version of FragmentList, with a second request for the equipment itself.
 */
#pragma once
#include "Model/Equipment/Equip/EquipmentModel.h"
#include "Scenes/Cards/Card/FragmentList.h"

// Fragments of equipment, in the server's order.
class EquipDebrisListLayer : public FragmentList {
 public:
  EquipDebrisListLayer();

 private:
  Items itemsOf(const CardDebrisListModel& model) const override;
  Ref<TapItem> iconOf(const Ref<ConfigDebrisItem>& item) const override;
  void combine(int id) override;
  void combinedAll() override;
  void onCombined(CardDebrisListModel& model);
  void onEquipment(EquipmentModel& model);

  // Kept apart from request_, which carries only the requests about fragments.
  Pending<EquipmentModel> equipment_;
};
