#pragma once
#include "Scenes/Matches/Show/MatchResult.h"

// How the match ended and what it brought; it lies over the match and leads back to the screen that started it.
class NewMatchResultScene : public MatchResult {
 public:
  using MatchResult::MatchResult;
  bool init() override;

 private:
  void addScore();
  void addMode();  // what the kind of match brings
  void addStars();
  void addExperience();
  void addReview();
  AtlasLabel* addPoints(const char* caption, int value, float below = 295);
  void addSignedPoints();
  void addLines(const std::string& first, const std::string& second);
  void addRow(const MatchGains::Drops& goods, Vec first, float step, float scale = 1);
  void addGoodsRow(const MatchGains::Drops& goods);
  void addDrops();
  void addButtons(float y);
  void showRewordPanel();
  void onCardsShown();
  void goOnWithLesson();
  Vec at(float x, float below) const { return {x, panel_->height() - below}; }

  void chakanCallback() { answer(103); }
  void tongjiCallback() { answer(102); }
  void answer(int button);

  Sprite* panel_ = nullptr;
  Node* goods_ = nullptr;  // they give way to the cards
};
