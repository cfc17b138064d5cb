#pragma once
#include "Scenes/Matches/Show/MatchResult.h"

// The result of a sweep, shown over the screen that has started it.
class NewMatchSaodangResultScene : public MatchResult {
 public:
  using MatchResult::MatchResult;
  bool init() override;

 private:
  void addExperience();
  void addPoints();
  void addDrops();
  void addButtons();
  void showRewordPanel();
  void onCardsShown();
  Vec at(float x, float y) const { return size().middle() + Vec{x, y}; }

  std::vector<ControlButton*> buttons_;
};
