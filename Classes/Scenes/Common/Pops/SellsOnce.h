#pragma once
#include "Scenes/Common/Pops/Pop.h"

// Lies on a pop in which a purchase changes what the next one costs or does. When the answer to a tap was lost, it may
// have been paid for all the same, and would be paid for again: the pop closes, and the page beneath asks.
//   add(make<SellsOnce>());  // in the pop's init()
class SellsOnce : public Node {
 public:
  void onEnter() override {
    Node::onEnter();
    observe("answerLost", &SellsOnce::onAnswerLost);
  }

 private:
  void onAnswerLost(int byTap) {
    if (byTap) as<Pop>(parent())->close();
  }
};
