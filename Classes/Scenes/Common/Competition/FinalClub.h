#pragma once
#include "Scenes/Common/Competition/Fixture.h"
#include "engine/ui/widgets.h"

// One side of a final: a name, whose centre is the node's position, and an icon on its left.
//   home_ = panel->add(make<FinalClub>(FinalClub::Look{}), -139, 27);
//   home_->show(fixture.home);
class FinalClub : public Widget {
 public:
  struct Look {
    float iconX = -58, fontSize = 18;
    const char* otherIcon = "icondefault.png";  // for clubs without an icon
  };
  explicit FinalClub(const Look& look);
  void show(const Fixture::Side& side);

 private:
  void showIcon(const std::string& picture);

  const char* otherIcon_;
  ImageView *icon_, *empty_;
  TextView* name_;
};

// A final counts as played if it has a goal.
inline bool hasGoal(const Fixture& match) { return match.home.score > 0 || match.away.score > 0; }
// Returns the winner, or null before the final was played. If the score is level, the away side is returned.
inline const Fixture::Side* winnerOfFinal(const Fixture& match) {
  return !hasGoal(match) ? nullptr : match.home.score > match.away.score ? &match.home : &match.away;
}
