#pragma once
#include "Scenes/Matches/Show/ShownTeams.h"
#include "engine/draw/armature.h"

// The small screen over the commentary. It plays a clip for a line: who has the ball against whom, and what comes of
// it. At the end it says who has won.
class MatchTVShow : public Node {
 public:
  enum Marker { HomeAttack = 102, AwayAttack = 103, Penalties = 104 };
  MatchTVShow(const ShownTeam& home, const ShownTeam& away);
  ~MatchTVShow() override;

  // False when there is no clip. Else one of the two is called: when it is over, or, in place of that, when the ball
  // flies into the net.
  bool play(const ActionVo& action);
  bool play(Marker marker);
  void onEnd(const Call<>& call) { end_ = call; }
  void onGoal(const Call<>& call) { goal_ = call; }
  void stop();

 private:
  const PlayerInstanceVo* playerOf(int playerId, bool home) const;
  void setHead(const char* bone, const PlayerInstanceVo* player, bool large, bool attacks, bool home);
  bool start(int clip, const std::string& movement);
  void onMovement(const MovementEvent& event);
  void playGoal();

  const ShownTeam &home_, &away_;  // the scene keeps them
  Armature* clips_;
  Sprite* idle_;
  int clip_ = 0;  // that plays
  Call<> end_, goal_;
};
