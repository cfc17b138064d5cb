#pragma once
#include "engine/scene/node.h"

class Armature;

// The header of the result of a match that the player has not seen: won, drawn or lost, and below that both clubs with
// their goals. Its position is the middle of the screen.
class OutcomeBanner : public Node {
 public:
  struct Side {
    std::string name;
    int goals = 0;
  };
  OutcomeBanner(const Side& home, const Side& away);
  void showStars(int stars);

 private:
  void addSide(const Side& side, float direction);
  Armature* outcome_;
};

// Returns a text about the points that an event adds, or "" if there is no event.
std::string eventBonusText(int factor);
