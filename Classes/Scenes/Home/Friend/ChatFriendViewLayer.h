#pragma once
#include "Model/Home/Friend/FriendModel.h"
#include "Model/Matches/Haomen/MatchesNewHaomenModel.h"
#include "Scenes/Squads/Lineup/ClubSquadView.h"

// The club of a player from the chat, with a button that sends him a friend request.
class ChatFriendViewLayer : public ClubSquadView {
 public:
  explicit ChatFriendViewLayer(std::string friendUid) : friendUid_(std::move(friendUid)) {}
  bool init() override;

 private:
  void load() override;
  void onFriendViewCb(MatchesNewHaomenModel& model);
  void honourCallback() { requestHonour(friendUid_); }
  void addFriendCallback();
  void onAddFriendCb();

  const std::string friendUid_;
  Pending<MatchesNewHaomenModel> view_;
  Pending<FriendModel> apply_;
};
