#pragma once
#include <vector>

#include "Net/Pending.h"
#include "Scenes/Common/Cards/DisplayRecords.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Equipment/Gear/GearMode.h"

class EquipBoard;

// Shows all about one piece of equipment, with buttons to train it, take it off and replace it. The screen's door takes
// a ConfigEquipItem, and opens the screen without these buttons.
//   pushSubLayer(make<GoodsInfoLayer>(item, GoodsInfoLayer::Wish{.training = true}));
class GoodsInfoLayer : public SubLayer {
 public:
  struct Wish {
    const GearMode* mode = &kClubGear;
    int slot = 0;  // category of the slot it is worn in; 0: no buttons to take it off or replace it
    bool training = false;
    bool jerseyUpgrade = false;  // shows the attributes from the table, at the given level and star
    // For the list of possible replacements:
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
