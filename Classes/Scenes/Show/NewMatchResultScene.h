#pragma once
#include "Scenes/Show/MatchResult.h"

// How the match ended and what it brought; it lies over the match and leads back to the screen that started it.
class NewMatchResultScene : public MatchResult {
 public:
  NewMatchResultScene() : MatchResult(false) {}
  bool init() override;

 private:
  void addScore();
  void addMode();  // what the kind of match brings
  void addStars();
  void addExperience();
  void addReview();
  AtlasLabel* addCount(const char* caption, float x, int value, float below = 268);
  void addLine(const std::string& text, float below);
  void addDrops();
  void addButtons();
  void addButton(const char* picture, float x, void (NewMatchResultScene::*handler)());
  void showCards();
  void onCardsShown();
  Vec at(float x, float below) const { return {x, panel_->height() - below}; }

  void chakanCallback() { answer(103); }
  void tongjiCallback() { answer(102); }
  void answer(int button);

  Sprite* panel_ = nullptr;
  Node* drops_ = nullptr;
};
