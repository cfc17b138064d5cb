/*
 * Declares a page that raises an honour player's grade, and the sub-layer that is built from a
 * PlayerWish. The page fills in GrowthPage's hooks for the top check, the step and the display.
 * Each of its two requests is paired with a callback that takes the ReinforceModel.
 */
#pragma once
#include "Scenes/Cards/CardInfo/CardDoors.h"
#include "Scenes/Cards/HonourGrowth/GrowthPage.h"
#include "Scenes/Common/Pages/SubLayer.h"

class FailureSign;

// Tries to raise an honour player's grade. The last step of a stage is the breakthrough to the next stage.
class HorAdvancePanel : public GrowthPage {
 public:
  explicit HorAdvancePanel(long long id) { playerId_ = id; }
  bool init() override;
  void onEnter() override;
  void updateViewByPlayerId(long long id) override;

 private:
  bool isAtTop(const Card& card) const override;
  void stepUp(Card& card) const override;
  void showFacts(const Card& card) override;
  // Takes a pointer, unlike showFacts, because a price is also shown while no player is chosen.
  void showPrice(const Card* card) override;
  void showOutlook(const HorAdvancedVo& row);
  void showSteps(int stage, int step);
  void keepTouch();
  void getAdvancedInfo();
  void onGetAdvancedInfoCb(ReinforceModel& model);
  void advanceCallback();
  void onHorPlayerAdvanceCb(ReinforceModel& model);

  // 25 stands for 2.5 percent.
  int extraChance_ = 0;  // per mille
  std::map<int, int> held_;
  bool hasEnough_ = false;
  ListView* steps_ = nullptr;
  Node *material_ = nullptr, *advance_ = nullptr, *breach_ = nullptr;
  FailureSign* failure_ = nullptr;
  Pending<ReinforceModel> info_;
};

class HorAdvancedLayer : public SubLayer {
 public:
  explicit HorAdvancedLayer(const PlayerWish& wish = {}) : wish_(wish) {}
  bool init() override;

 private:
  PlayerWish wish_;
};
