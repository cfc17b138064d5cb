#pragma once
#include "Scenes/Matches/Show/MatchResult.h"

// What a sweep brought, over the screen that asked for it.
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
