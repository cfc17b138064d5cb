#pragma once
#include "Scenes/Cards/HonourGrowth/GrowthPage.h"

// Raises an honour player's level, up to the cap of his star.
class HorUpgradePanel : public GrowthPage {
 public:
  bool init() override;

 private:
  bool isAtTop(const Card& card) const override;
  void stepUp(Card& card) const override { card.setLevel(card.getLevel() + 1); }
  void showFacts(const Card& card) override;
  void showPrice(const Card* card) override;
  void levelupCallback();
  void onHorPlayerUpgradeCb(ReinforceModel& model);

  honourGrowth::CostBoard* costs_ = nullptr;
  Node *levelUp_ = nullptr, *breach_ = nullptr;
};
