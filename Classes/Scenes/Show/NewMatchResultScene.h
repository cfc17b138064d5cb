#pragma once
#include "Control/GmControl.h"

struct MatchGains;

// How the match ended and what it brought; it lies over the match and leads back to the screen that started it.
class NewMatchResultScene : public Layer {
 public:
  // Sweeps: 0 a played match, 1 can be repeated at once, 2 a plain one, 3 with one button in the middle.
  static Ref<NewMatchResultScene> create(int sweep) { return make<NewMatchResultScene>(sweep); }
  explicit NewMatchResultScene(int sweep) : sweep_(sweep) {}
  bool init() override;
  bool touchBegan(const Touch&) override { return true; }
  bool backKey() override { return true; }

 private:
  void addScore();
  void addExperience(const MatchGains& gains);
  void addMarks(float x, int value, bool isDouble);
  void addStars(int stars);
  void addLevelBar(const MatchGains& gains);
  void addDrops(const MatchGains& gains);
  void addLine(const std::string& text, float below);
  void showCards();
  void onCardsShown();
  void showNewLevel();
  void goOnWithLesson();
  void addButtons(bool won);
  void addButton(const char* picture, float x, void (NewMatchResultScene::*handler)());
  AtlasLabel* addCount(const char* caption, float x, int value);

  void endCallback();
  void watchCallback() { answer(103); }
  void statisticsCallback() { answer(102); }
  void strongerCallback();
  void againCallback();
  void answer(int button);
  void leave();

  int sweep_;
  int risenTo_ = 0;  // the team's new level
  Sprite* panel_ = nullptr;
  Node* drops_ = nullptr;
  bool left_ = false;
};
