#pragma once
#include "Scenes/Common/Pages/ScreenPage.h"

class TacticsItem;

// The tactics of a country's team, one for the attack and one for the defence.
class CsPrepareCoachTactis : public ScreenPage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  enum { kAttack = 1, kDefence };
  TacticsItem* addTactic(int kind, int tacticsId, float y);
  void showTactic(int kind);
  TacticsItem *attack_ = nullptr, *defence_ = nullptr;
};
