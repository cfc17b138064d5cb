/*
 * The page keeps plain pointers to nodes that its sheet holds. They are null until fill() has run,
 * so every method that draws depends on it.
 */
#pragma once
#include "Control/GmControl.h"
#include "Scenes/Equipment/Equip/EquipGrowthPage.h"

// Raises a piece by one level or by five, for coins.
class EquipPanel : public EquipGrowthPage {
 public:
  EquipPanel() : EquipGrowthPage(EquipListLayer::kLevelUp, 320) {}
  void onEnter() override;
  void autoOnEnter() override;
  bool suits(const EquipmentInstanceVo& piece) const override;

 private:
  struct Offer {
    ControlButton* button = nullptr;
    LabelCoin* price = nullptr;
    // The price for the shown piece as of the last redraw(). It is 0 when the piece cannot be
    // raised, so the hidden label never counts as too expensive.
    int coins = 0;
  };
  struct Level {
    Sprite* sign = nullptr;
    AtlasLabel* digits = nullptr;
  };

  void fill() override;
  Level addLevel(const char* name, float signX, float digitsX);
  Offer addOffer(int levels, const std::string& picture, float x);
  void redraw() override;
  void showMaxLevel(bool reached);
  void updateTotalCoin();
  void equipUpgradeCallback(Control* button);
  void onEquipLevelupCb(EquipmentModel& model);

  Level level_, nextLevel_;
  Sprite *track_ = nullptr, *maxMark_ = nullptr;
  ProgressBar* bar_ = nullptr;
  std::array<Offer, 2> offers_;  // a button's tag is its number of levels
  LabelCoin* coins_ = nullptr;
};
