#pragma once
#include <array>

#include "Control/GmControl.h"
#include "Data/Items/CommonEquipmentAuthCost.h"
#include "Data/Records/EquipmentInstanceVo.h"
#include "Scenes/Common/Pages/ScreenPage.h"

class HeldItems;
class LabelCoin;

// A page of EquipIdentifyLayer: what lies below the large card.
class IdentifyPanel : public ScreenPage {
 public:
  using Costs = Dictionary<EquipAuthCostVo>;  // by a piece's category, or by washCostKey
  static constexpr int washCostKey(int wash) { return 500 + wash; }
  static Widget* addSheetTo(Node& page);  // the card shrinks with the panels

  explicit IdentifyPanel(const Costs& costs) : costs_(costs) {}
  virtual void show(const EquipmentInstanceVo* piece, const HeldItems& held) = 0;  // the piece on the card, or none

 protected:
  void initLayout(std::string_view layout);
  BitmapLabel* addAttribute(Vec place);
  void addCostIcon(int key, Vec place);

  Costs costs_;
  Widget* root_ = nullptr;
};

// The first roll: each category has its own material.
class EquipCentifyPanel : public IdentifyPanel {
 public:
  using IdentifyPanel::IdentifyPanel;
  bool init() override;
  void show(const EquipmentInstanceVo* piece, const HeldItems& held) override;

 private:
  BitmapLabel* result_ = nullptr;
  LabelCoin *coins_ = nullptr, *price_ = nullptr;
};

// Later rolls, of any attribute or of the one that the piece has.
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
