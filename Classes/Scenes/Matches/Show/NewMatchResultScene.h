#pragma once
#include "Scenes/Matches/Show/MatchResult.h"

// The result and the gains of a match. It is shown over the match, and returns to the screen that has started it.
class NewMatchResultScene : public MatchResult {
 public:
  using MatchResult::MatchResult;
  bool init() override;

  // ---- parts for the gains, used by the kinds of matches
  Sprite& panel() { return *panel_; }
  Vec at(float x, float below) const { return {x, panel_->height() - below}; }
  void addStars();
  void addExperience();
  AtlasLabel* addPoints(const char* caption, int value, float below = 295);
  void addLines(const std::string& first, const std::string& second);
  void addRow(const MatchGains::Drops& goods, Vec first = {162, 295}, float step = 112, float scale = 1);
  void addGoodsRow(const MatchGains::Drops& goods);
  void addDrops();  // the goods that the club gets

 private:
  void addScore();
  void addButtons(float y);
  void showRewordPanel();
  void onCardsShown();
  void goOnWithLesson();

  void chakanCallback() { answer(103); }
  void tongjiCallback() { answer(102); }
  void answer(int button);

  Sprite* panel_ = nullptr;
  Node* goods_ = nullptr;  // removed when the cards are shown
};
