#pragma once
#include "Model/Home/Friend/FriendModel.h"
#include "Scenes/Squads/Lineup/ClubSquadView.h"

// A friend's club, with a button for a friendly match against it. The caller passes the club's record to setParam().
class FriendViewLayer : public ClubSquadView {
 public:
  FriendViewLayer();
  bool init() override;
  void onEnter() override;
  void onExit() override;

 private:
  void load() override;
  void onFriendViewCb(FriendModel& model);
  void honourCallback() { requestHonour(club().getUid()); }
  void matchCallback();
  void lineUpCallback();

  Pending<FriendModel> view_;
};
