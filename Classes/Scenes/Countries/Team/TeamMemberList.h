#pragma once
#include "Model/Countries/Team/TeamModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class MixedRowList;

// The clubs of the player's team. A tap on a club shows its lineup.
class TeamMemberList : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void onInfo(TeamModel& model);
  void showMember(Widget& row, size_t index);
  void teamInfoCallback(Widget* board);

  std::vector<Ref<TeamMemberVo>> members_;
  MixedRowList* list_ = nullptr;
  Pending<TeamModel> request_;
};
