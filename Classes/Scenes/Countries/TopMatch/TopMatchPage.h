#pragma once
#include "Model/Countries/TopMatch/WorldCupTopMatchModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Competition/CompetitionHome.h"

// Base of the pages of TopMatchFinalLayer. A page loads its data whenever it is shown, and has buttons for the next
// page and the rules.
class TopMatchPage : public CompetitionHome {
 public:
  void onEnter() override;

 protected:
  void addButtons(const char* key, const Tap& next);
  static void goTo(int page);
  // Shows the group that the player has chosen, and loads it even if it is shown already.
  void chooseGroup(int group);

  Pending<WorldCupTopMatchModel> request_;

 private:
  void awardBtnback();
};
