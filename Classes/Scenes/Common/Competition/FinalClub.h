#pragma once
#include "Scenes/Common/Competition/Fixture.h"
#include "engine/ui/widgets.h"

// One side of a final, placed by its name; its icon stands to the left of that.
//   home_ = panel->add(make<FinalClub>(FinalClub::Look{}), -139, 27);
//   home_->show(fixture.home);
class FinalClub : public Widget {
 public:
  struct Look {
    float iconX = -58, fontSize = 18;
    const char* otherIcon = "icondefault.png";  // for a club without one
  };
  explicit FinalClub(const Look& look);
  void show(const Fixture::Side& side);

 private:
  void showIcon(const std::string& picture);

  const char* otherIcon_;
  ImageView *icon_, *empty_;
  TextView* name_;
};

// A final counts as played once it has a goal.
inline bool hasGoal(const Fixture& match) { return match.home.score > 0 || match.away.score > 0; }
// None before that; a level score names the visitors.
inline const Fixture::Side* winnerOfFinal(const Fixture& match) {
  return !hasGoal(match) ? nullptr : match.home.score > match.away.score ? &match.home : &match.away;
}
