#pragma once
#include "Model/Countries/Team/TeamModel.h"
#include "Scenes/Squads/Lineup/ClubSquadView.h"

// The lineup of another club in the player's team.
class TeamMemberLineupLayer : public ClubSquadView {
 public:
  explicit TeamMemberLineupLayer(const TeamMemberVo& member);
  bool init() override;

 private:
  void load() override;
  void onLineViewCb(TeamModel& model);

  FriendVo member_;
  Sprite *attack_ = nullptr, *defence_ = nullptr;
  Pending<TeamModel> request_;
};
