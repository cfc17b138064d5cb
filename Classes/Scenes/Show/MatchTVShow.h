#pragma once
#include "Model/MatchModel.h"
#include "engine/draw/label.h"

// The small screen over the commentary: who has the ball against whom, and what comes of it.
class MatchTVShow : public Node {
 public:
  MatchTVShow(const MatchSide& home, const MatchSide& away);
  // Shows one line for the time it takes; goals stay longer.
  void show(const ActionVo& action, bool goal);
  void showAttack(bool home);  // whose turn it is
  void showResult(int home, int away);

 private:
  const PlayerInstanceVo* playerOf(int playerId, bool home) const;
  void addHead(const PlayerInstanceVo* player, bool left, bool home);
  void say(const std::string& text, Color color, float size);
  const MatchSide &home_, &away_;  // of the launcher's model, which outlives the scene
  Node* picture_;
};
