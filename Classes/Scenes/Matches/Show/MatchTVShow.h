#pragma once
#include "Scenes/Matches/Show/ShownTeams.h"
#include "engine/draw/armature.h"

// The small screen above the commentary. It plays a clip for a line: who has the ball, against whom, and what happens.
// At the end it shows who has won.
class MatchTVShow : public Node {
 public:
  enum Marker { HomeAttack = 102, AwayAttack = 103, Penalties = 104 };
  MatchTVShow(const ShownTeam& home, const ShownTeam& away);
  ~MatchTVShow() override;

  // Returns false if there is no clip. Otherwise one of the two calls below follows: onGoal when the ball is in the
  // net, or onEnd when a clip without a goal is over.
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

  const ShownTeam &home_, &away_;  // belong to the match's scene
  Armature* clips_;
  Sprite* idle_;
  int clip_ = 0;  // number of the clip that is playing
  Call<> end_, goal_;
};
