#pragma once
#include "Model/Leagues/Summit/SummitMatchModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Competition/CompetitionHome.h"
#include "Scenes/Common/Competition/GroupPage.h"

// Base of the screens for the schedule and the table of one level, 1 to 3. They load their data at every entry, and
// whenever the player has used the group picker, even if he chose the same group.
class SummitGroupLayer : public CompetitionHome {
 public:
  void onEnter() override;

 protected:
  static constexpr GroupPage::Frame kFrame{.titleDepth = 84};

  SummitGroupLayer(int level, int group);
  void setUp(const char* titleKeys, const Ref<GroupPage>& page);  // "titleKeys" contains %d for the level
  void showGroup();
  int level() const { return level_; }

  Pending<SummitMatchModel> model_;

 private:
  void updateGroupPosition(int group);

  int level_;
  GroupPage* page_ = nullptr;
};
