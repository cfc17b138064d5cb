#pragma once
#include "Model/Leagues/Summit/SummitMatchModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Competition/CompetitionHome.h"
#include "Scenes/Common/Competition/GroupPage.h"

// Base of the schedule and the table of one level, 1 to 3. They ask at every entry, and whenever the picker settles,
// also on the group that it had.
class SummitGroupLayer : public CompetitionHome {
 public:
  void onEnter() override;

 protected:
  static constexpr GroupPage::Frame kFrame{.titleDepth = 84};

  SummitGroupLayer(int level, int group);
  void setUp(const char* titleKeys, const Ref<GroupPage>& page);  // the keys have a place for the level
  void showGroup();
  int level() const { return level_; }

  Pending<SummitMatchModel> model_;

 private:
  void updateGroupPosition(int group);

  int level_;
  GroupPage* page_ = nullptr;
};
