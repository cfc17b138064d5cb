#pragma once
#include "Scenes/Show/MatchResult.h"

class Armature;

// What a sweep brought, over the screen that asked for it.
class NewMatchSaodangResultScene : public MatchResult {
 public:
  // "sweep": 1 can be repeated at once, 2 a plain one, 3 with its button in the middle.
  static Ref<NewMatchSaodangResultScene> create(int sweep) { return make<NewMatchSaodangResultScene>(sweep); }
  explicit NewMatchSaodangResultScene(int sweep) : MatchResult(true), saoDang_(sweep) {}
  bool init() override;

 private:
  void addStars();
  void addScore();
  void addExperience();
  void addPoints();
  void addDrops();
  void addButtons();
  void showCards();
  void onCardsShown();
  Vec at(float x, float y) const { return size().middle() + Vec{x, y}; }

  int saoDang_;
  Armature *result_ = nullptr, *light_ = nullptr;
  std::vector<ControlButton*> buttons_;
};
