#pragma once
#include "Scenes/Matches/Show/MatchResult.h"

// What a sweep brought, over the screen that asked for it.
class NewMatchSaodangResultScene : public MatchResult {
 public:
  enum Buttons { Repeatable = 1, Plain, InTheMiddle };  // the first posts "zaicisaodang" for another sweep
  NewMatchSaodangResultScene(const Ref<MatchModel>& match, Buttons saoDang)
      : MatchResult(match, true), saoDang_(saoDang) {}
  bool init() override;

 private:
  void addExperience();
  void addPoints();
  void addDrops();
  void addButtons();
  void showRewordPanel();
  void onCardsShown();
  void saodangCallback();
  Vec at(float x, float y) const { return size().middle() + Vec{x, y}; }

  const Buttons saoDang_;
  std::vector<ControlButton*> buttons_;
};
