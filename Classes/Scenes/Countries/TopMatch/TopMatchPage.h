#pragma once
#include "Model/Countries/TopMatch/WorldCupTopMatchModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Competition/CompetitionHome.h"

// Base of the pages of TopMatchFinalLayer. They ask whenever they are shown, lead to each other and to the rules.
class TopMatchPage : public CompetitionHome {
 public:
  void onEnter() override;

 protected:
  void addButtons(const char* key, const Tap& next);
  static void goTo(int page);
  // One that the player has chosen, also where it was.
  void chooseGroup(int group);

  Pending<WorldCupTopMatchModel> request_;

 private:
  void awardBtnback();
};
