#pragma once
#include "Model/Matches/Haomen/MatchesNewHaomenModel.h"
#include "Scenes/Squads/Lineup/ClubSquadView.h"

// The club to look at. The type decides which request is sent, and what the screen shows beside the lineup.
struct ViewedClub {
  enum BattleType {
    kEliteOpponent,  // the present opponent
    kRival,          // found by "friendUid"; shown with his honours
    kStadiumHolder,  // found by "positionId"
    kClanMember,     // found by "friendUid"; shown with the ratings in place of the coach
    kArenaRival,     // found by "friendUid"
    kClanBusiness,   // found by "businesId"
  };
  BattleType battleType = kEliteOpponent;
  std::string friendUid{};
  int positionId = 0, businesId = 0;
};

// Another club, for the competitions, the society and the clan.
//   HaomenViewLayer::open({ViewedClub::kRival, uid});
class HaomenViewLayer : public ClubSquadView {
 public:
  static void open(const ViewedClub& viewed);
  explicit HaomenViewLayer(const ViewedClub& viewed);
  bool init() override;
  void onEnter() override;
  void onExit() override;

 private:
  void load() override;
  void onHaomenViewCb(MatchesNewHaomenModel& model);
  void honourCallback() { requestHonour(viewed_.friendUid); }

  const ViewedClub viewed_;
  Pending<MatchesNewHaomenModel> view_;
};
