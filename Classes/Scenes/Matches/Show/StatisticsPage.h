#pragma once
#include "Model/Matches/Show/MatchModel.h"
#include "engine/draw/label.h"

// One comparison of both teams: two bars that grow outwards from its name.
class StatisticsItem : public Node {
 public:
  StatisticsItem(const std::string& labelPicture, const std::string& homeBar, const std::string& awayBar);
  void resetItem();
  void updateItem(int home, int away, bool percented);

 private:
  ProgressBar* bars_[2];
  Label* values_[2];
};

// One goal: ball, time and scorer. Side 1 is on the left, 2 on the right.
class GoalItem : public Node {
 public:
  GoalItem(int time, int playerId, int side);
};

// The match's statistics and its goals.
class StatisticsPage : public Node {
 public:
  StatisticsPage(const MatchStatisticsVo* statistics, Size window);
  void showStatisticsAnim();

 private:
  struct Row {
    StatisticsItem* item;
    int home, away;
    bool percented;
  };
  std::vector<Row> rows_;
};
