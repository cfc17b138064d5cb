#pragma once
#include "engine/scene/node.h"

class Armature;

// The head of a result that is not played: won, drawn or lost, and below it both clubs with their goals. Its place is
// the middle of the screen.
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

// What an event adds to the points of a match; empty: none runs.
std::string eventBonusText(int factor);
