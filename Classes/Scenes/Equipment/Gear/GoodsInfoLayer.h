#pragma once
#include <vector>

#include "Data/Records/DisplayRecords.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Equipment/Gear/GearMode.h"

class EquipBoard;

// One piece of equipment in full, with the ways to train it, to take it off and to replace it. Its door takes a
// ConfigEquipItem, and only shows it.
//   pushSubLayer(make<GoodsInfoLayer>(item, GoodsInfoLayer::Wish{.training = true}));
class GoodsInfoLayer : public SubLayer {
 public:
  struct Wish {
    const GearMode* mode = &kClubGear;
    int slot = 0;  // the category that it is worn in; 0: it is neither taken off nor replaced here
    bool training = false;
    bool jerseyUpgrade = false;  // the attributes are those of its definition, at the level and star given
    // For the list of what could replace it:
    int skillId = 0;
    int fromTag = PlayerEquipListLayer::kAlsoWorn;
    Call<long long> replace{};
  };

  GoodsInfoLayer(const ConfigEquipItem& item, const Wish& wish);
  bool init() override;
  void onEnter() override;

 private:
  const EquipmentInstanceVo* owned() const;
  void addBoard();
  void addTraining(float top);
  void updateView();
  void updateSoul();
  void updateButtons(const EquipmentInstanceVo& piece);
  void train(Control* button);
  void replace();
  void unload();
  void onUnload();
  void onUnloadSoul();
  void unloaded();

  ConfigEquipItem item_;
  Wish wish_;
  EquipBoard* board_ = nullptr;
  std::vector<ControlButton*> training_, wearing_;
  Pending<EquipmentModel> unload_;
};
