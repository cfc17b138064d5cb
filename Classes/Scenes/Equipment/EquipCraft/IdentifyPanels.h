#pragma once
#include <array>

#include "Control/GmControl.h"
#include "Data/Items/CommonEquipmentAuthCost.h"
#include "Data/Records/EquipmentInstanceVo.h"
#include "Scenes/Common/Pages/ScreenPage.h"

class HeldItems;
class LabelCoin;

// Base of the pages of EquipIdentifyLayer. A page is the area below the large card.
class IdentifyPanel : public ScreenPage {
 public:
  using Costs = Dictionary<EquipAuthCostVo>;  // by a piece's category, or by washCostKey()
  static constexpr int washCostKey(int wash) { return 500 + wash; }
  static Widget* addSheetTo(Node& page);  // the card uses such a sheet too, and so shrinks with the panels

  explicit IdentifyPanel(const Costs& costs) : costs_(costs) {}
  virtual void show(const EquipmentInstanceVo* piece, const HeldItems& held) = 0;  // null: no piece on the card

 protected:
  void initLayout(std::string_view layout);
  BitmapLabel* addAttribute(Vec place);
  void addCostIcon(int key, Vec place);

  Costs costs_;
  Widget* root_ = nullptr;
};

// Identifies a piece, which rolls its attribute for the first time. Each category needs its own material.
class EquipCentifyPanel : public IdentifyPanel {
 public:
  using IdentifyPanel::IdentifyPanel;
  bool init() override;
  void show(const EquipmentInstanceVo* piece, const HeldItems& held) override;

 private:
  BitmapLabel* result_ = nullptr;
  LabelCoin *coins_ = nullptr, *price_ = nullptr;
};

// Rolls again: a new attribute, or only a new value for the present one.
class EquipTransfromPanel : public IdentifyPanel {
 public:
  EquipTransfromPanel(const Costs& costs, const Call<int>& wash) : IdentifyPanel(costs), wash_(wash) {}
  bool init() override;
  void show(const EquipmentInstanceVo* piece, const HeldItems& held) override;

 private:
  ControlButton* addWash(int wash, const std::string& name, float x);
  void washBtnCallback(Control* button) { wash_(button->tag()); }

  Call<int> wash_;
  BitmapLabel* attribute_ = nullptr;
  std::array<ControlButton*, 2> washes_{};  // a button's tag is its kind of wash
};
