/*
 * Fills in the hooks of EquipGrowthPage for gaining a star, and adds the costs and a preview of
 * the result.
 */
#pragma once
#include "Control/GmControl.h"
#include "Model/Equipment/Package/PropertyModel.h"
#include "Scenes/Equipment/Equip/EquipGrowthPage.h"

// Raises a piece of four to six stars by one star, for coins and evolve stones.
class EquipEvolvePanel : public EquipGrowthPage {
 public:
  EquipEvolvePanel() : EquipGrowthPage(EquipListLayer::kEvolve, 165) {}
  void onEnter() override;
  void autoOnEnter() override;
  bool suits(const EquipmentInstanceVo& piece) const override;

 private:
  void fill() override;
  void redraw() override;
  void showCosts();
  void goOnWithLesson();
  void onGetPropertyNum(PropertyModel& model);
  void guizeCallback();
  void equipUpgradeCallback();
  void onEquipEvolveCb(EquipmentModel& model);

  Slot* preview_ = nullptr;
  LabelCoin *coins_ = nullptr, *price_ = nullptr;
  Label* stones_ = nullptr;
  ControlButton* evolve_ = nullptr;
  // Set by two answers: the count asked for on entering, and the result of evolving.
  int ownedStones_ = 0;
  bool lessonReported_ = false;
  // Separate from request_, so a count still under way doesn't block the evolve button.
  Pending<PropertyModel> stoneCount_;
};
