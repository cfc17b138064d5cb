#pragma once
#include "Scenes/Common/Pops/Pop.h"

// The score of a finished game. A tap closes the pop together with the game.
class FaResultPop : public Pop {
 public:
  enum Kind { Win = 0, Lose = 1 };
  static FaResultPop* show(int score, int kind, Node* game) { return Pop::show<FaResultPop>(score, kind, game); }
  FaResultPop(int score, int kind, Node* game) : score_(score), kind_(kind), game_(game) {}
  bool init() override;
  void close() override;

 private:
  void setCanClose() { canClose_ = true; }

  int score_, kind_;
  Weak<Node> game_;
  bool canClose_ = false;
};
